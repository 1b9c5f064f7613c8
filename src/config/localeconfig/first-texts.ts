/** What is read before the first page opens. The rest of the texts comes with that page. */
export const FIRST_TEXTS: Record<'en' | 'vd', Record<string, string>> = {
  en: {
    LOGIN: 'Login',
    NO_NETWORK: 'No Internet connection!! Please check',
    PAGE_LOST: 'A part of the app did not arrive. Start the app again, to get it?',
    PLEASE_WAIT: 'Please wait...',
    PRESS_BACK_TO_EXIT: 'Press back again to exit App?',
    PROJECT_TAGLINE: 'Tovira changes Peoples\' Lifestyle',
    SLOWER_NETWORK: 'You are on slower network, it might take more time than usual!',
    TOVIRA: 'Tovira',
  },
  vd: {
    LOGIN: 'लॉगिन',
    NO_NETWORK: 'इंटरनेट नहीं है!! कृपया जाँचें',
    PAGE_LOST: 'ऐप का एक हिस्सा नहीं आया। उसे पाने के लिए ऐप फिर से शुरू करें?',
    PLEASE_WAIT: 'कृपया रुकें...',
    PRESS_BACK_TO_EXIT: 'ऐप से बाहर जाने के लिए फिर से “पीछे” दबाएँ',
    PROJECT_TAGLINE: 'तोविरा बदले लोगों का जीवन',
    SLOWER_NETWORK: 'आपका नेटवर्क धीमा है, ज़्यादा समय लग सकता है!',
    TOVIRA: 'तोविरा',
  },
};
