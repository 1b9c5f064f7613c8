/** Countries but India, in the order of the alphabet. Asking the browser for their names holds up a first login. */
export const OTHER_COUNTRIES = `
Afghanistan | अफ़गानिस्तान
Albania | अल्बानिया
Algeria | अल्जीरिया
Andorra | एंडोरा
Angola | अंगोला
Antigua & Barbuda | एंटिगुआ और बरबुडा
Argentina | अर्जेंटीना
Armenia | आर्मेनिया
Aruba | अरूबा
Australia | ऑस्ट्रेलिया
Austria | ऑस्ट्रिया
Azerbaijan | अज़रबैजान
Bahamas | बहामास
Bahrain | बहरीन
Bangladesh | बांग्लादेश
Barbados | बारबाडोस
Belarus | बेलारूस
Belgium | बेल्जियम
Belize | बेलीज़
Benin | बेनिन
Bermuda | बरमूडा
Bhutan | भूटान
Bolivia | बोलीविया
Bosnia & Herzegovina | बोस्निया और हर्ज़ेगोविना
Botswana | बोत्स्वाना
Brazil | ब्राज़ील
British Virgin Islands | ब्रिटिश वर्जिन द्वीपसमूह
Brunei | ब्रूनेई
Bulgaria | बुल्गारिया
Burkina Faso | बुर्किना फ़ासो
Burundi | बुरुंडी
Cambodia | कंबोडिया
Cameroon | कैमरून
Canada | कनाडा
Cape Verde | केप वर्ड
Cayman Islands | कैमेन द्वीपसमूह
Central African Republic | मध्य अफ़्रीकी गणराज्य
Chad | चाड
Chile | चिली
China | चीन
Colombia | कोलंबिया
Comoros | कोमोरोस
Congo - Brazzaville | कांगो – ब्राज़ाविल
Congo - Kinshasa | कांगो - किंशासा
Cook Islands | कुक द्वीपसमूह
Costa Rica | कोस्टारिका
Croatia | क्रोएशिया
Cuba | क्यूबा
Cyprus | साइप्रस
Czechia | चेकिया
Côte d’Ivoire | कोत दिवुआर
Denmark | डेनमार्क
Djibouti | जिबूती
Dominica | डोमिनिका
Dominican Republic | डोमिनिकन गणराज्य
Ecuador | इक्वाडोर
Egypt | मिस्र
El Salvador | अल सल्वाडोर
Equatorial Guinea | इक्वेटोरियल गिनी
Eritrea | इरिट्रिया
Estonia | एस्टोनिया
Eswatini | एस्वाटिनी
Ethiopia | इथियोपिया
Faroe Islands | फ़ेरो द्वीपसमूह
Fiji | फ़िजी
Finland | फ़िनलैंड
France | फ़्रांस
French Polynesia | फ़्रेंच पोलिनेशिया
Gabon | गैबॉन
Gambia | गाम्बिया
Georgia | जॉर्जिया
Germany | जर्मनी
Ghana | घाना
Gibraltar | जिब्राल्टर
Greece | यूनान
Greenland | ग्रीनलैंड
Grenada | ग्रेनाडा
Guam | गुआम
Guatemala | ग्वाटेमाला
Guinea | गिनी
Guinea-Bissau | गिनी-बिसाउ
Guyana | गुयाना
Haiti | हैती
Honduras | होंडूरास
Hong Kong SAR China | हाँग काँग (चीन विशेष प्रशासनिक क्षेत्र)
Hungary | हंगरी
Iceland | आइसलैंड
Indonesia | इंडोनेशिया
Iran | ईरान
Iraq | इराक
Ireland | आयरलैंड
Israel | इज़राइल
Italy | इटली
Jamaica | जमैका
Japan | जापान
Jordan | जॉर्डन
Kazakhstan | कज़ाखस्तान
Kenya | केन्या
Kiribati | किरिबाती
Kuwait | कुवैत
Kyrgyzstan | किर्गिज़स्तान
Laos | लाओस
Latvia | लातविया
Lebanon | लेबनान
Lesotho | लेसोथो
Liberia | लाइबेरिया
Libya | लीबिया
Liechtenstein | लिचेंस्टीन
Lithuania | लिथुआनिया
Luxembourg | लग्ज़मबर्ग
Macao SAR China | मकाऊ (विशेष प्रशासनिक क्षेत्र चीन)
Madagascar | मेडागास्कर
Malawi | मलावी
Malaysia | मलेशिया
Maldives | मालदीव
Mali | माली
Malta | माल्टा
Marshall Islands | मार्शल द्वीपसमूह
Mauritania | मॉरिटानिया
Mauritius | मॉरीशस
Mexico | मैक्सिको
Micronesia | माइक्रोनेशिया
Moldova | मॉल्डोवा
Monaco | मोनाको
Mongolia | मंगोलिया
Montenegro | मोंटेनेग्रो
Morocco | मोरक्को
Mozambique | मोज़ांबिक
Myanmar (Burma) | म्यांमार (बर्मा)
Namibia | नामीबिया
Nauru | नाउरु
Nepal | नेपाल
Netherlands | नीदरलैंड
New Caledonia | न्यू कैलेडोनिया
New Zealand | न्यूज़ीलैंड
Nicaragua | निकारागुआ
Niger | नाइजर
Nigeria | नाइजीरिया
North Korea | उत्तर कोरिया
North Macedonia | उत्तरी मकदूनिया
Norway | नॉर्वे
Oman | ओमान
Pakistan | पाकिस्तान
Palau | पलाऊ
Palestinian Territories | फ़िलिस्तीनी क्षेत्र
Panama | पनामा
Papua New Guinea | पापुआ न्यू गिनी
Paraguay | पराग्वे
Peru | पेरू
Philippines | फ़िलिपींस
Poland | पोलैंड
Portugal | पुर्तगाल
Puerto Rico | पोर्टो रिको
Qatar | क़तर
Romania | रोमानिया
Russia | रूस
Rwanda | रवांडा
Réunion | रियूनियन
Samoa | समोआ
San Marino | सैन मेरीनो
Saudi Arabia | सऊदी अरब
Senegal | सेनेगल
Serbia | सर्बिया
Seychelles | सेशेल्स
Sierra Leone | सिएरा लियोन
Singapore | सिंगापुर
Slovakia | स्लोवाकिया
Slovenia | स्लोवेनिया
Solomon Islands | सोलोमन द्वीपसमूह
Somalia | सोमालिया
South Africa | दक्षिण अफ़्रीका
South Korea | दक्षिण कोरिया
South Sudan | दक्षिण सूडान
Spain | स्पेन
Sri Lanka | श्रीलंका
St. Kitts & Nevis | सेंट किट्स और नेविस
St. Lucia | सेंट लूसिया
St. Vincent & Grenadines | सेंट विंसेंट और ग्रेनाडाइंस
Sudan | सूडान
Suriname | सूरीनाम
Sweden | स्वीडन
Switzerland | स्विट्ज़रलैंड
Syria | सीरिया
São Tomé & Príncipe | साओ टोम और प्रिंसिपे
Taiwan | ताइवान
Tajikistan | ताजिकिस्तान
Tanzania | तंज़ानिया
Thailand | थाईलैंड
Timor-Leste | तिमोर-लेस्त
Togo | टोगो
Tonga | टोंगा
Trinidad & Tobago | त्रिनिदाद और टोबैगो
Tunisia | ट्यूनीशिया
Turkmenistan | तुर्कमेनिस्तान
Turks & Caicos Islands | तुर्क और कैकोज़ द्वीपसमूह
Tuvalu | तुवालू
Türkiye | तुर्किये
U.S. Virgin Islands | यू॰एस॰ वर्जिन द्वीपसमूह
Uganda | युगांडा
Ukraine | यूक्रेन
United Arab Emirates | संयुक्त अरब अमीरात
United Kingdom | यूनाइटेड किंगडम
United States | संयुक्त राज्य
Uruguay | उरूग्वे
Uzbekistan | उज़्बेकिस्तान
Vanuatu | वनुआतू
Vatican City | वेटिकन सिटी
Venezuela | वेनेज़ुएला
Vietnam | वियतनाम
Western Sahara | पश्चिमी सहारा
Yemen | यमन
Zambia | ज़ाम्बिया
Zimbabwe | ज़िम्बाब्वे
`;
