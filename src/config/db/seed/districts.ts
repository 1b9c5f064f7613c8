/**
 * The other states and their districts: "@ id | state | in Vandarai", then "number | district | in Vandarai | chief
 * town | in Vandarai", without the town where it is called like its district. Saved records hold ids made of these
 * numbers: a new district takes the next free one of its state, and a number is never given anew.
 */
export const OTHER_STATES = `
@ 1 | Andhra Pradesh | आंध्र प्रदेश
1 | Alluri Sitharama Raju | अल्लूरी सीताराम राजू | Paderu | पाडेरू
2 | Anakapalli | अनकापल्ली
3 | Ananthapuramu | अनंतपुर
4 | Annamayya | अन्नमय्या | Rayachoti | रायचोटी
5 | Bapatla | बापटला
6 | Chittoor | चित्तूर
7 | Dr. B.R. Ambedkar Konaseema | डॉ. बी.आर. अंबेडकर कोनसीमा | Amalapuram | अमलापुरम
8 | East Godavari | पूर्वी गोदावरी | Rajamahendravaram | राजमहेंद्रवरम
9 | Eluru | एलुरु
0 | Guntur | गुंटूर
10 | Kakinada | काकीनाडा
11 | Krishna | कृष्णा | Machilipatnam | मछलीपट्टनम
12 | Kurnool | कुरनूल
13 | Nandyal | नंद्याल
14 | NTR | एनटीआर | Vijayawada | विजयवाड़ा
15 | Palnadu | पलनाडु | Narasaraopet | नरसरावपेट
16 | Parvathipuram Manyam | पार्वतीपुरम मन्यम | Parvathipuram | पार्वतीपुरम
17 | Prakasam | प्रकाशम | Ongole | ओंगोल
18 | Sri Potti Sriramulu Nellore | श्री पोट्टी श्रीरामुलु नेल्लोर | Nellore | नेल्लोर
19 | Sri Sathya Sai | श्री सत्य साई | Puttaparthi | पुट्टपर्थी
20 | Srikakulam | श्रीकाकुलम
21 | Tirupati | तिरुपति
22 | Visakhapatnam | विशाखापत्तनम
23 | Vizianagaram | विजयनगरम
24 | West Godavari | पश्चिमी गोदावरी | Bhimavaram | भीमावरम
25 | YSR Kadapa | वाईएसआर कडप्पा | Kadapa | कडप्पा
@ 2 | Arunachal Pradesh | अरुणाचल प्रदेश
1 | Anjaw | अंजॉ | Hawai | हवाई
2 | Bichom | बिचोम | Napangphung | नापांगफुंग
3 | Changlang | चांगलांग
4 | Dibang Valley | दिबांग घाटी | Anini | अनीनी
5 | East Kameng | पूर्वी कामेंग | Seppa | सेप्पा
6 | East Siang | पूर्वी सियांग | Pasighat | पासीघाट
7 | Itanagar Capital Complex | ईटानगर राजधानी परिसर | Itanagar | ईटानगर
8 | Kamle | कामले | Raga | रागा
9 | Keyi Panyor | केई पन्योर | Yachuli | याचुली
10 | Kra Daadi | क्रा दादी | Jamin | जामिन
11 | Kurung Kumey | कुरुंग कुमे | Koloriang | कोलोरियांग
12 | Lepa Rada | लेपा राडा | Basar | बसर
13 | Lohit | लोहित | Tezu | तेजू
14 | Longding | लोंगडिंग
15 | Lower Dibang Valley | निचली दिबांग घाटी | Roing | रोइंग
16 | Lower Siang | निचला सियांग | Likabali | लिकाबाली
17 | Lower Subansiri | निचला सुबनसिरी | Ziro | जीरो
18 | Namsai | नामसाई
19 | Pakke-Kessang | पक्के-केसांग | Lemmi | लेम्मी
20 | Papum Pare | पापुम पारे | Yupia | युपिया
21 | Shi Yomi | शि योमी | Tato | टाटो
22 | Siang | सियांग | Boleng | बोलेंग
0 | Tawang | तवांग
23 | Tirap | तिरप | Khonsa | खोंसा
24 | Upper Siang | ऊपरी सियांग | Yingkiong | यिंगकियोंग
25 | Upper Subansiri | ऊपरी सुबनसिरी | Daporijo | दापोरिजो
26 | West Kameng | पश्चिमी कामेंग | Bomdila | बोमडिला
27 | West Siang | पश्चिमी सियांग | Aalo | आलो
@ 3 | Assam | असम
1 | Bajali | बजाली | Pathsala | पाठशाला
2 | Baksa | बक्सा | Mushalpur | मुशलपुर
3 | Barpeta | बरपेटा
4 | Biswanath | बिश्वनाथ | Biswanath Chariali | बिश्वनाथ चारियाली
5 | Bongaigaon | बोंगाईगांव
6 | Cachar | कछार | Silchar | सिलचर
7 | Charaideo | चराईदेव | Sonari | सोनारी
8 | Chirang | चिरांग | Kajalgaon | काजलगांव
9 | Darrang | दरांग | Mangaldai | मंगलदै
10 | Dhemaji | धेमाजी
11 | Dhubri | धुबरी
12 | Dibrugarh | डिब्रूगढ़
13 | Dima Hasao | दीमा हसाओ | Haflong | हाफलोंग
14 | Goalpara | गोलपाड़ा
15 | Golaghat | गोलाघाट
16 | Hailakandi | हैलाकांडी
17 | Hojai | होजाई
0 | Jorhat | जोरहाट
18 | Kamrup | कामरूप | Amingaon | अमीनगांव
19 | Kamrup Metropolitan | कामरूप महानगर | Guwahati | गुवाहाटी
20 | Karbi Anglong | कार्बी आंगलोंग | Diphu | दीफू
21 | Kokrajhar | कोकराझार
22 | Lakhimpur | लखीमपुर | North Lakhimpur | उत्तर लखीमपुर
23 | Majuli | माजुली | Garamur | गरमूर
24 | Morigaon | मोरीगांव
25 | Nagaon | नगांव
26 | Nalbari | नलबाड़ी
27 | Sivasagar | शिवसागर
28 | Sonitpur | सोनितपुर | Tezpur | तेजपुर
29 | South Salmara-Mankachar | दक्षिण सालमारा-मनकाचर | Hatsingimari | हाटसिंगीमारी
30 | Sribhumi | श्रीभूमि
31 | Tamulpur | तामुलपुर
32 | Tinsukia | तिनसुकिया
33 | Udalguri | उदालगुड़ी
34 | West Karbi Anglong | पश्चिम कार्बी आंगलोंग | Hamren | हामरेन
@ 4 | Bihar | बिहार
1 | Araria | अररिया
2 | Arwal | अरवल
3 | Aurangabad | औरंगाबाद
4 | Banka | बांका
5 | Begusarai | बेगूसराय
6 | Bhagalpur | भागलपुर
7 | Bhojpur | भोजपुर | Arrah | आरा
8 | Buxar | बक्सर
9 | Darbhanga | दरभंगा
10 | East Champaran | पूर्वी चंपारण | Motihari | मोतिहारी
11 | Gaya | गया
12 | Gopalganj | गोपालगंज
13 | Jamui | जमुई
14 | Jehanabad | जहानाबाद
15 | Kaimur | कैमूर | Bhabua | भभुआ
16 | Katihar | कटिहार
17 | Khagaria | खगड़िया
18 | Kishanganj | किशनगंज
19 | Lakhisarai | लखीसराय
20 | Madhepura | मधेपुरा
21 | Madhubani | मधुबनी
22 | Munger | मुंगेर
23 | Muzaffarpur | मुजफ्फरपुर
24 | Nalanda | नालंदा | Bihar Sharif | बिहारशरीफ
25 | Nawada | नवादा
0 | Patna | पटना
26 | Purnia | पूर्णिया
27 | Rohtas | रोहतास | Sasaram | सासाराम
28 | Saharsa | सहरसा
29 | Samastipur | समस्तीपुर
30 | Saran | सारण | Chhapra | छपरा
31 | Sheikhpura | शेखपुरा
32 | Sheohar | शिवहर
33 | Sitamarhi | सीतामढ़ी
34 | Siwan | सीवान
35 | Supaul | सुपौल
36 | Vaishali | वैशाली | Hajipur | हाजीपुर
37 | West Champaran | पश्चिम चंपारण | Bettiah | बेतिया
@ 5 | Chhattisgarh | छत्तीसगढ़
1 | Balod | बालोद
2 | Baloda Bazar-Bhatapara | बलौदाबाजार-भाटापारा | Baloda Bazar | बलौदाबाजार
3 | Balrampur-Ramanujganj | बलरामपुर-रामानुजगंज | Balrampur | बलरामपुर
4 | Bastar | बस्तर | Jagdalpur | जगदलपुर
5 | Bemetara | बेमेतरा
6 | Bijapur | बीजापुर
7 | Bilaspur | बिलासपुर
8 | Dantewada | दंतेवाड़ा
9 | Dhamtari | धमतरी
10 | Durg | दुर्ग
11 | Gariaband | गरियाबंद
12 | Gaurela-Pendra-Marwahi | गौरेला-पेंड्रा-मरवाही | Gaurela | गौरेला
13 | Janjgir-Champa | जांजगीर-चांपा | Janjgir | जांजगीर
14 | Jashpur | जशपुर | Jashpur Nagar | जशपुरनगर
15 | Kabirdham | कबीरधाम | Kawardha | कवर्धा
16 | Kanker | कांकेर
17 | Khairagarh-Chhuikhadan-Gandai | खैरागढ़-छुईखदान-गंडई | Khairagarh | खैरागढ़
18 | Kondagaon | कोंडागांव
19 | Korba | कोरबा
20 | Koriya | कोरिया | Baikunthpur | बैकुंठपुर
21 | Mahasamund | महासमुंद
22 | Manendragarh-Chirmiri-Bharatpur | मनेंद्रगढ़-चिरमिरी-भरतपुर | Manendragarh | मनेंद्रगढ़
23 | Mohla-Manpur-Ambagarh Chowki | मोहला-मानपुर-अंबागढ़ चौकी | Mohla | मोहला
24 | Mungeli | मुंगेली
25 | Narayanpur | नारायणपुर
26 | Raigarh | रायगढ़
0 | Raipur | रायपुर
27 | Rajnandgaon | राजनांदगांव
28 | Sakti | सक्ती
29 | Sarangarh-Bilaigarh | सारंगढ़-बिलाईगढ़ | Sarangarh | सारंगढ़
30 | Sukma | सुकमा
31 | Surajpur | सूरजपुर
32 | Surguja | सरगुजा | Ambikapur | अंबिकापुर
@ 6 | Goa | गोवा
0 | North Goa | उत्तर गोवा | Panaji | पणजी
1 | South Goa | दक्षिण गोवा | Margao | मडगांव
@ 7 | Gujarat | गुजरात
1 | Ahmedabad | अहमदाबाद
2 | Amreli | अमरेली
3 | Anand | आणंद
4 | Aravalli | अरवल्ली | Modasa | मोडासा
5 | Banaskantha | बनासकांठा | Palanpur | पालनपुर
6 | Bharuch | भरूच
7 | Bhavnagar | भावनगर
8 | Botad | बोटाद
9 | Chhota Udepur | छोटा उदेपुर
10 | Dahod | दाहोद
11 | Dang | डांग | Ahwa | आहवा
12 | Devbhumi Dwarka | देवभूमि द्वारका | Khambhalia | खंभालिया
0 | Gandhinagar | गांधीनगर
13 | Gir Somnath | गिर सोमनाथ | Veraval | वेरावल
14 | Jamnagar | जामनगर
15 | Junagadh | जूनागढ़
16 | Kheda | खेड़ा | Nadiad | नडियाद
17 | Kutch | कच्छ | Bhuj | भुज
18 | Mahisagar | महीसागर | Lunawada | लुणावाड़ा
19 | Mehsana | मेहसाणा
20 | Morbi | मोरबी
21 | Narmada | नर्मदा | Rajpipla | राजपीपला
22 | Navsari | नवसारी
23 | Panchmahal | पंचमहाल | Godhra | गोधरा
24 | Patan | पाटन
25 | Porbandar | पोरबंदर
26 | Rajkot | राजकोट
27 | Sabarkantha | साबरकांठा | Himmatnagar | हिम्मतनगर
28 | Surat | सूरत
29 | Surendranagar | सुरेंद्रनगर
30 | Tapi | तापी | Vyara | व्यारा
31 | Vadodara | वडोदरा
32 | Valsad | वलसाड
33 | Vav-Tharad | वाव-थराद | Tharad | थराद
@ 8 | Haryana | हरियाणा
1 | Ambala | अंबाला
2 | Bhiwani | भिवानी
3 | Charkhi Dadri | चरखी दादरी
4 | Faridabad | फरीदाबाद
5 | Fatehabad | फतेहाबाद
0 | Gurugram | गुरुग्राम
6 | Hisar | हिसार
7 | Jhajjar | झज्जर
8 | Jind | जींद
9 | Kaithal | कैथल
10 | Karnal | करनाल
11 | Kurukshetra | कुरुक्षेत्र
12 | Mahendragarh | महेंद्रगढ़ | Narnaul | नारनौल
13 | Nuh | नूंह
14 | Palwal | पलवल
15 | Panchkula | पंचकूला
16 | Panipat | पानीपत
17 | Rewari | रेवाड़ी
18 | Rohtak | रोहतक
19 | Sirsa | सिरसा
20 | Sonipat | सोनीपत
21 | Yamunanagar | यमुनानगर
@ 9 | Himachal Pradesh | हिमाचल प्रदेश
1 | Bilaspur | बिलासपुर
2 | Chamba | चंबा
3 | Hamirpur | हमीरपुर
4 | Kangra | कांगड़ा | Dharamshala | धर्मशाला
5 | Kinnaur | किन्नौर | Reckong Peo | रिकांगपिओ
6 | Kullu | कुल्लू
7 | Lahaul and Spiti | लाहौल-स्पीति | Keylong | केलांग
8 | Mandi | मंडी
0 | Shimla | शिमला
9 | Sirmaur | सिरमौर | Nahan | नाहन
10 | Solan | सोलन
11 | Una | ऊना
@ 10 | Jharkhand | झारखंड
1 | Bokaro | बोकारो
2 | Chatra | चतरा
3 | Deoghar | देवघर
4 | Dhanbad | धनबाद
5 | Dumka | दुमका
6 | East Singhbhum | पूर्वी सिंहभूम | Jamshedpur | जमशेदपुर
7 | Garhwa | गढ़वा
8 | Giridih | गिरिडीह
9 | Godda | गोड्डा
10 | Gumla | गुमला
11 | Hazaribagh | हजारीबाग
12 | Jamtara | जामताड़ा
13 | Khunti | खूंटी
14 | Koderma | कोडरमा
15 | Latehar | लातेहार
16 | Lohardaga | लोहरदगा
17 | Pakur | पाकुड़
18 | Palamu | पलामू | Medininagar | मेदिनीनगर
19 | Ramgarh | रामगढ़
0 | Ranchi | रांची
20 | Sahibganj | साहिबगंज
21 | Seraikela-Kharsawan | सरायकेला-खरसावां | Seraikela | सरायकेला
22 | Simdega | सिमडेगा
23 | West Singhbhum | पश्चिमी सिंहभूम | Chaibasa | चाईबासा
@ 12 | Karnataka | कर्नाटक
1 | Bagalkote | बागलकोट
2 | Ballari | बल्लारी
3 | Belagavi | बेलगावी
4 | Bengaluru Rural | बेंगलुरु ग्रामीण | Devanahalli | देवनहल्ली
5 | Bengaluru South | बेंगलुरु दक्षिण | Ramanagara | रामनगर
6 | Bengaluru Urban | बेंगलुरु शहरी | Bengaluru | बेंगलुरु
7 | Bidar | बीदर
8 | Chamarajanagara | चामराजनगर
9 | Chikkaballapura | चिक्कबल्लापुर
10 | Chikkamagaluru | चिकमगलूरु
11 | Chitradurga | चित्रदुर्ग
12 | Dakshina Kannada | दक्षिण कन्नड़ | Mangaluru | मंगलुरु
13 | Davanagere | दावणगेरे
14 | Dharwad | धारवाड़
15 | Gadag | गदग
16 | Hassan | हासन
17 | Haveri | हावेरी
18 | Kalaburagi | कलबुर्गी
19 | Kodagu | कोडागु | Madikeri | मडिकेरी
20 | Kolar | कोलार
21 | Koppal | कोप्पल
22 | Mandya | मांड्या
0 | Mysuru | मैसूरु
23 | Raichur | रायचूर
24 | Shivamogga | शिवमोग्गा
25 | Tumakuru | तुमकुरु
26 | Udupi | उडुपी
27 | Uttara Kannada | उत्तर कन्नड़ | Karwar | कारवार
28 | Vijayanagara | विजयनगर | Hosapete | होसपेट
29 | Vijayapura | विजयपुरा
30 | Yadgir | यादगीर
@ 13 | Kerala | केरल
1 | Alappuzha | अलप्पुझा
2 | Ernakulam | एर्नाकुलम | Kochi | कोच्चि
3 | Idukki | इडुक्की | Painavu | पैनावु
4 | Kannur | कन्नूर
5 | Kasaragod | कासरगोड
6 | Kollam | कोल्लम
7 | Kottayam | कोट्टायम
8 | Kozhikode | कोझिकोड
9 | Malappuram | मलप्पुरम
10 | Palakkad | पलक्कड़
11 | Pathanamthitta | पथनमथिट्टा
0 | Thiruvananthapuram | तिरुवनंतपुरम
12 | Thrissur | त्रिशूर
13 | Wayanad | वायनाड | Kalpetta | कलपेट्टा
@ 14 | Madhya Pradesh | मध्य प्रदेश
1 | Agar Malwa | आगर मालवा | Agar | आगर
2 | Alirajpur | अलीराजपुर
3 | Anuppur | अनूपपुर
4 | Ashoknagar | अशोकनगर
5 | Balaghat | बालाघाट
6 | Barwani | बड़वानी
7 | Betul | बैतूल
8 | Bhind | भिंड
0 | Bhopal | भोपाल
9 | Burhanpur | बुरहानपुर
10 | Chhatarpur | छतरपुर
11 | Chhindwara | छिंदवाड़ा
12 | Damoh | दमोह
13 | Datia | दतिया
14 | Dewas | देवास
15 | Dhar | धार
16 | Dindori | डिंडोरी
17 | Guna | गुना
18 | Gwalior | ग्वालियर
19 | Harda | हरदा
20 | Indore | इंदौर
21 | Jabalpur | जबलपुर
22 | Jhabua | झाबुआ
23 | Katni | कटनी
24 | Khandwa | खंडवा
25 | Khargone | खरगोन
26 | Maihar | मैहर
27 | Mandla | मंडला
28 | Mandsaur | मंदसौर
29 | Mauganj | मऊगंज
30 | Morena | मुरैना
31 | Narmadapuram | नर्मदापुरम
32 | Narsinghpur | नरसिंहपुर
33 | Neemuch | नीमच
34 | Niwari | निवाड़ी
35 | Pandhurna | पांढुर्णा
36 | Panna | पन्ना
37 | Raisen | रायसेन
38 | Rajgarh | राजगढ़
39 | Ratlam | रतलाम
40 | Rewa | रीवा
41 | Sagar | सागर
42 | Satna | सतना
43 | Sehore | सीहोर
44 | Seoni | सिवनी
45 | Shahdol | शहडोल
46 | Shajapur | शाजापुर
47 | Sheopur | श्योपुर
48 | Shivpuri | शिवपुरी
49 | Sidhi | सीधी
50 | Singrauli | सिंगरौली
51 | Tikamgarh | टीकमगढ़
52 | Ujjain | उज्जैन
53 | Umaria | उमरिया
54 | Vidisha | विदिशा
@ 15 | Maharashtra | महाराष्ट्र
1 | Ahilyanagar | अहिल्यानगर
2 | Akola | अकोला
3 | Amravati | अमरावती
4 | Beed | बीड
5 | Bhandara | भंडारा
6 | Buldhana | बुलढाणा
7 | Chandrapur | चंद्रपुर
8 | Chhatrapati Sambhajinagar | छत्रपति संभाजीनगर
9 | Dharashiv | धाराशिव
10 | Dhule | धुले
11 | Gadchiroli | गढ़चिरौली
12 | Gondia | गोंदिया
13 | Hingoli | हिंगोली
14 | Jalgaon | जलगांव
15 | Jalna | जालना
16 | Kolhapur | कोल्हापुर
17 | Latur | लातूर
18 | Mumbai City | मुंबई शहर | Mumbai | मुंबई
19 | Mumbai Suburban | मुंबई उपनगर | Mumbai | मुंबई
0 | Nagpur | नागपुर
20 | Nanded | नांदेड़
21 | Nandurbar | नंदुरबार
22 | Nashik | नासिक
23 | Palghar | पालघर
24 | Parbhani | परभणी
25 | Pune | पुणे
26 | Raigad | रायगढ़ | Alibag | अलीबाग
27 | Ratnagiri | रत्नागिरी
28 | Sangli | सांगली
29 | Satara | सतारा
30 | Sindhudurg | सिंधुदुर्ग | Oros | ओरोस
31 | Solapur | सोलापुर
32 | Thane | ठाणे
33 | Wardha | वर्धा
34 | Washim | वाशिम
35 | Yavatmal | यवतमाल
@ 16 | Manipur | मणिपुर
0 | Bishnupur | बिष्णुपुर
1 | Chandel | चंदेल
2 | Churachandpur | चुराचांदपुर
3 | Imphal East | इंफाल पूर्व | Porompat | पोरोमपट
4 | Imphal West | इंफाल पश्चिम | Imphal | इंफाल
5 | Jiribam | जिरीबाम
6 | Kakching | काकचिंग
7 | Kamjong | कामजोंग
8 | Kangpokpi | कांगपोकपी
9 | Noney | नोनी
10 | Pherzawl | फेरजॉल
11 | Senapati | सेनापति
12 | Tamenglong | तामेंगलोंग
13 | Tengnoupal | टेंग्नौपाल
14 | Thoubal | थौबल
15 | Ukhrul | उखरुल
@ 17 | Meghalaya | मेघालय
1 | East Garo Hills | पूर्वी गारो हिल्स | Williamnagar | विलियमनगर
2 | East Jaintia Hills | पूर्वी जयंतिया हिल्स | Khliehriat | खलीहरियात
0 | East Khasi Hills | पूर्वी खासी हिल्स | Shillong | शिलांग
3 | Eastern West Khasi Hills | पूर्वी पश्चिम खासी हिल्स | Mairang | मैरांग
4 | North Garo Hills | उत्तरी गारो हिल्स | Resubelpara | रेसुबेलपाड़ा
5 | Ri Bhoi | री भोई | Nongpoh | नोंगपोह
6 | South Garo Hills | दक्षिणी गारो हिल्स | Baghmara | बाघमारा
7 | South West Garo Hills | दक्षिण पश्चिम गारो हिल्स | Ampati | अमपाती
8 | South West Khasi Hills | दक्षिण पश्चिम खासी हिल्स | Mawkyrwat | मावकिरवाट
9 | West Garo Hills | पश्चिमी गारो हिल्स | Tura | तुरा
10 | West Jaintia Hills | पश्चिमी जयंतिया हिल्स | Jowai | जोवाई
11 | West Khasi Hills | पश्चिमी खासी हिल्स | Nongstoin | नोंगस्टोइन
@ 18 | Mizoram | मिज़ोरम
0 | Aizawl | आइज़ोल
1 | Champhai | चम्फाई
2 | Hnahthial | हनाथियाल
3 | Khawzawl | खावजॉल
4 | Kolasib | कोलासिब
5 | Lawngtlai | लॉन्गतलाई
6 | Lunglei | लुंगलेई
7 | Mamit | ममित
8 | Saitual | सैतुअल
9 | Serchhip | सेरछिप
10 | Siaha | सियाहा
@ 19 | Nagaland | नागालैंड
1 | Chumoukedima | चुमौकेदिमा
2 | Dimapur | दीमापुर
3 | Kiphire | किफिरे
0 | Kohima | कोहिमा
4 | Longleng | लोंगलेंग
5 | Meluri | मेलुरी
6 | Mokokchung | मोकोकचुंग
7 | Mon | मोन
8 | Niuland | निउलैंड
9 | Noklak | नोकलाक
10 | Peren | पेरेन
11 | Phek | फेक
12 | Shamator | शामटोर
13 | Tseminyu | त्सेमिन्यु
14 | Tuensang | तुएनसांग
15 | Wokha | वोखा
16 | Zunheboto | जुन्हेबोटो
@ 20 | Odisha | ओडिशा
1 | Angul | अंगुल
2 | Balangir | बलांगीर
3 | Balasore | बालासोर
4 | Bargarh | बरगढ़
5 | Bhadrak | भद्रक
6 | Boudh | बौध
0 | Cuttack | कटक
7 | Deogarh | देवगढ़
8 | Dhenkanal | ढेंकनाल
9 | Gajapati | गजपति | Paralakhemundi | परलाखेमुंडी
10 | Ganjam | गंजाम | Brahmapur | ब्रह्मपुर
11 | Jagatsinghpur | जगतसिंहपुर
12 | Jajpur | जाजपुर
13 | Jharsuguda | झारसुगुड़ा
14 | Kalahandi | कालाहांडी | Bhawanipatna | भवानीपटना
15 | Kandhamal | कंधमाल | Phulbani | फूलबनी
16 | Kendrapara | केंद्रपाड़ा
17 | Keonjhar | क्योंझर
18 | Khordha | खुर्दा | Bhubaneswar | भुवनेश्वर
19 | Koraput | कोरापुट
20 | Malkangiri | मलकानगिरी
21 | Mayurbhanj | मयूरभंज | Baripada | बारीपदा
22 | Nabarangpur | नबरंगपुर
23 | Nayagarh | नयागढ़
24 | Nuapada | नुआपाड़ा
25 | Puri | पुरी
26 | Rayagada | रायगड़ा
27 | Sambalpur | संबलपुर
28 | Subarnapur | सुबर्णपुर | Sonepur | सोनपुर
29 | Sundargarh | सुंदरगढ़ | Rourkela | राउरकेला
@ 21 | Punjab | पंजाब
0 | Amritsar | अमृतसर
1 | Barnala | बरनाला
2 | Bathinda | बठिंडा
3 | Faridkot | फरीदकोट
4 | Fatehgarh Sahib | फतेहगढ़ साहिब
5 | Fazilka | फाजिल्का
6 | Ferozepur | फिरोजपुर
7 | Gurdaspur | गुरदासपुर
8 | Hoshiarpur | होशियारपुर
9 | Jalandhar | जालंधर
10 | Kapurthala | कपूरथला
11 | Ludhiana | लुधियाना
12 | Malerkotla | मालेरकोटला
13 | Mansa | मानसा
14 | Moga | मोगा
15 | Pathankot | पठानकोट
16 | Patiala | पटियाला
17 | Rupnagar | रूपनगर
18 | Sangrur | संगरूर
19 | SAS Nagar (Mohali) | एसएएस नगर (मोहाली) | Mohali | मोहाली
20 | SBS Nagar (Nawanshahr) | एसबीएस नगर (नवांशहर) | Nawanshahr | नवांशहर
21 | Sri Muktsar Sahib | श्री मुक्तसर साहिब
22 | Tarn Taran | तरनतारन
@ 22 | Rajasthan | राजस्थान
1 | Ajmer | अजमेर
2 | Alwar | अलवर
3 | Balotra | बालोतरा
4 | Banswara | बांसवाड़ा
5 | Baran | बारां
6 | Barmer | बाड़मेर
7 | Beawar | ब्यावर
8 | Bharatpur | भरतपुर
9 | Bhilwara | भीलवाड़ा
10 | Bikaner | बीकानेर
11 | Bundi | बूंदी
12 | Chittorgarh | चित्तौड़गढ़
13 | Churu | चूरू
14 | Dausa | दौसा
15 | Deeg | डीग
16 | Dholpur | धौलपुर
17 | Didwana-Kuchaman | डीडवाना-कुचामन | Didwana | डीडवाना
18 | Dungarpur | डूंगरपुर
19 | Hanumangarh | हनुमानगढ़
0 | Jaipur | जयपुर
20 | Jaisalmer | जैसलमेर
21 | Jalore | जालोर
22 | Jhalawar | झालावाड़
23 | Jhunjhunu | झुंझुनूं
24 | Jodhpur | जोधपुर
25 | Karauli | करौली
26 | Khairthal-Tijara | खैरथल-तिजारा | Khairthal | खैरथल
27 | Kota | कोटा
28 | Kotputli-Behror | कोटपूतली-बहरोड़ | Kotputli | कोटपूतली
29 | Nagaur | नागौर
30 | Pali | पाली
31 | Phalodi | फलोदी
32 | Pratapgarh | प्रतापगढ़
33 | Rajsamand | राजसमंद
34 | Salumbar | सलूंबर
35 | Sawai Madhopur | सवाई माधोपुर
36 | Sikar | सीकर
37 | Sirohi | सिरोही
38 | Sri Ganganagar | श्रीगंगानगर
39 | Tonk | टोंक
40 | Udaipur | उदयपुर
@ 23 | Sikkim | सिक्किम
0 | Gangtok | गंगटोक
1 | Gyalshing | ग्यालशिंग
2 | Mangan | मंगन
3 | Namchi | नामची
4 | Pakyong | पाकयोंग
5 | Soreng | सोरेंग
@ 24 | Tamil Nadu | तमिलनाडु
1 | Ariyalur | अरियालुर
2 | Chengalpattu | चेंगलपट्टू
0 | Chennai | चेन्नई
3 | Coimbatore | कोयंबटूर
4 | Cuddalore | कुड्डालोर
5 | Dharmapuri | धर्मपुरी
6 | Dindigul | डिंडीगुल
7 | Erode | इरोड
8 | Kallakurichi | कल्लाकुरिची
9 | Kancheepuram | कांचीपुरम
10 | Kanniyakumari | कन्याकुमारी | Nagercoil | नागरकोइल
11 | Karur | करूर
12 | Krishnagiri | कृष्णागिरी
13 | Madurai | मदुरै
14 | Mayiladuthurai | मयिलादुथुराई
15 | Nagapattinam | नागपट्टिनम
16 | Namakkal | नामक्कल
17 | Nilgiris | नीलगिरि | Udhagamandalam | ऊटी
18 | Perambalur | पेरंबलूर
19 | Pudukkottai | पुदुकोट्टई
20 | Ramanathapuram | रामनाथपुरम
21 | Ranipet | रानीपेट
22 | Salem | सेलम
23 | Sivaganga | शिवगंगा
24 | Tenkasi | तेनकासी
25 | Thanjavur | तंजावुर
26 | Theni | थेनी
27 | Thoothukudi | थूथुकुडी
28 | Tiruchirappalli | तिरुचिरापल्ली
29 | Tirunelveli | तिरुनेलवेली
30 | Tirupathur | तिरुपत्तूर
31 | Tiruppur | तिरुपुर
32 | Tiruvallur | तिरुवल्लूर
33 | Tiruvannamalai | तिरुवन्नामलाई
34 | Tiruvarur | तिरुवरूर
35 | Vellore | वेल्लोर
36 | Viluppuram | विल्लुपुरम
37 | Virudhunagar | विरुधुनगर
@ 25 | Telangana | तेलंगाना
1 | Adilabad | आदिलाबाद
2 | Bhadradri Kothagudem | भद्राद्री कोठागुडेम | Kothagudem | कोठागुडेम
3 | Hanumakonda | हनुमाकोंडा
0 | Hyderabad | हैदराबाद
4 | Jagtial | जगतियाल
5 | Jangaon | जनगांव
6 | Jayashankar Bhupalpally | जयशंकर भूपालपल्ली | Bhupalpally | भूपालपल्ली
7 | Jogulamba Gadwal | जोगुलांबा गडवाल | Gadwal | गडवाल
8 | Kamareddy | कामारेड्डी
9 | Karimnagar | करीमनगर
10 | Khammam | खम्मम
11 | Kumuram Bheem Asifabad | कुमरम भीम आसिफाबाद | Asifabad | आसिफाबाद
12 | Mahabubabad | महबूबाबाद
13 | Mahabubnagar | महबूबनगर
14 | Mancherial | मंचेरियल
15 | Medak | मेदक
16 | Medchal-Malkajgiri | मेडचल-मलकाजगिरी | Medchal | मेडचल
17 | Mulugu | मुलुगु
18 | Nagarkurnool | नागरकुरनूल
19 | Nalgonda | नलगोंडा
20 | Narayanpet | नारायणपेट
21 | Nirmal | निर्मल
22 | Nizamabad | निजामाबाद
23 | Peddapalli | पेद्दापल्ली
24 | Rajanna Sircilla | राजन्ना सिरसिला | Sircilla | सिरसिला
25 | Rangareddy | रंगारेड्डी | Shamshabad | शमशाबाद
26 | Sangareddy | संगारेड्डी
27 | Siddipet | सिद्दीपेट
28 | Suryapet | सूर्यापेट
29 | Vikarabad | विकाराबाद
30 | Wanaparthy | वानापर्थी
31 | Warangal | वारंगल
32 | Yadadri Bhuvanagiri | यादाद्री भुवनगिरी | Bhongir | भोंगीर
@ 26 | Tripura | त्रिपुरा
1 | Dhalai | धलाई | Ambassa | अंबासा
2 | Gomati | गोमती | Udaipur | उदयपुर
0 | Khowai | खोवाई
3 | North Tripura | उत्तर त्रिपुरा | Dharmanagar | धर्मनगर
4 | Sepahijala | सिपाहीजाला | Bishramganj | बिश्रामगंज
5 | South Tripura | दक्षिण त्रिपुरा | Belonia | बेलोनिया
6 | Unakoti | उनाकोटि | Kailashahar | कैलाशहर
7 | West Tripura | पश्चिम त्रिपुरा | Agartala | अगरतला
@ 27 | Uttar Pradesh | उत्तर प्रदेश
1 | Agra | आगरा
2 | Aligarh | अलीगढ़
3 | Ambedkar Nagar | अंबेडकर नगर | Akbarpur | अकबरपुर
4 | Amethi | अमेठी | Gauriganj | गौरीगंज
5 | Amroha | अमरोहा
6 | Auraiya | औरैया
7 | Ayodhya | अयोध्या
8 | Azamgarh | आजमगढ़
9 | Baghpat | बागपत
10 | Bahraich | बहराइच
11 | Ballia | बलिया
12 | Balrampur | बलरामपुर
13 | Banda | बांदा
14 | Barabanki | बाराबंकी
15 | Bareilly | बरेली
16 | Basti | बस्ती
17 | Bhadohi | भदोही
18 | Bijnor | बिजनौर
19 | Budaun | बदायूं
20 | Bulandshahr | बुलंदशहर
21 | Chandauli | चंदौली
22 | Chitrakoot | चित्रकूट
23 | Deoria | देवरिया
24 | Etah | एटा
25 | Etawah | इटावा
26 | Farrukhabad | फर्रुखाबाद
27 | Fatehpur | फतेहपुर
28 | Firozabad | फिरोजाबाद
29 | Gautam Buddha Nagar | गौतम बुद्ध नगर | Noida | नोएडा
30 | Ghaziabad | गाजियाबाद
31 | Ghazipur | गाजीपुर
32 | Gonda | गोंडा
33 | Gorakhpur | गोरखपुर
34 | Hamirpur | हमीरपुर
35 | Hapur | हापुड़
36 | Hardoi | हरदोई
37 | Hathras | हाथरस
38 | Jalaun | जालौन | Orai | उरई
39 | Jaunpur | जौनपुर
40 | Jhansi | झांसी
41 | Kannauj | कन्नौज
42 | Kanpur Dehat | कानपुर देहात | Akbarpur | अकबरपुर
43 | Kanpur Nagar | कानपुर नगर | Kanpur | कानपुर
44 | Kasganj | कासगंज
45 | Kaushambi | कौशांबी | Manjhanpur | मंझनपुर
46 | Kushinagar | कुशीनगर | Padrauna | पडरौना
47 | Lakhimpur Kheri | लखीमपुर खीरी | Lakhimpur | लखीमपुर
48 | Lalitpur | ललितपुर
0 | Lucknow | लखनऊ
49 | Maharajganj | महराजगंज
50 | Mahoba | महोबा
51 | Mainpuri | मैनपुरी
52 | Mathura | मथुरा
53 | Mau | मऊ
54 | Meerut | मेरठ
55 | Mirzapur | मिर्जापुर
56 | Moradabad | मुरादाबाद
57 | Muzaffarnagar | मुजफ्फरनगर
58 | Pilibhit | पीलीभीत
59 | Pratapgarh | प्रतापगढ़
60 | Prayagraj | प्रयागराज
61 | Raebareli | रायबरेली
62 | Rampur | रामपुर
63 | Saharanpur | सहारनपुर
64 | Sambhal | संभल
65 | Sant Kabir Nagar | संत कबीर नगर | Khalilabad | खलीलाबाद
66 | Shahjahanpur | शाहजहांपुर
67 | Shamli | शामली
68 | Shravasti | श्रावस्ती | Bhinga | भिनगा
69 | Siddharthnagar | सिद्धार्थनगर
70 | Sitapur | सीतापुर
71 | Sonbhadra | सोनभद्र | Robertsganj | रॉबर्ट्सगंज
72 | Sultanpur | सुल्तानपुर
73 | Unnao | उन्नाव
74 | Varanasi | वाराणसी
@ 28 | Uttarakhand | उत्तराखंड
1 | Almora | अल्मोड़ा
2 | Bageshwar | बागेश्वर
3 | Chamoli | चमोली | Gopeshwar | गोपेश्वर
4 | Champawat | चंपावत
0 | Dehradun | देहरादून
5 | Haridwar | हरिद्वार
6 | Nainital | नैनीताल
7 | Pauri Garhwal | पौड़ी गढ़वाल | Pauri | पौड़ी
8 | Pithoragarh | पिथौरागढ़
9 | Rudraprayag | रुद्रप्रयाग
10 | Tehri Garhwal | टिहरी गढ़वाल | New Tehri | नई टिहरी
11 | Udham Singh Nagar | ऊधम सिंह नगर | Rudrapur | रुद्रपुर
12 | Uttarkashi | उत्तरकाशी
@ 29 | West Bengal | पश्चिम बंगाल
1 | Alipurduar | अलीपुरद्वार
2 | Bankura | बांकुड़ा
3 | Birbhum | बीरभूम | Suri | सिउड़ी
4 | Cooch Behar | कूचबिहार
5 | Dakshin Dinajpur | दक्षिण दिनाजपुर | Balurghat | बालुरघाट
6 | Darjeeling | दार्जिलिंग
7 | Hooghly | हुगली | Chinsurah | चुंचुड़ा
8 | Howrah | हावड़ा
9 | Jalpaiguri | जलपाईगुड़ी
10 | Jhargram | झाड़ग्राम
11 | Kalimpong | कालिम्पोंग
0 | Kolkata | कोलकाता
12 | Malda | मालदा
13 | Murshidabad | मुर्शिदाबाद | Berhampore | बहरमपुर
14 | Nadia | नदिया | Krishnanagar | कृष्णानगर
15 | North 24 Parganas | उत्तर 24 परगना | Barasat | बारासात
16 | Paschim Bardhaman | पश्चिम बर्धमान | Asansol | आसनसोल
17 | Paschim Medinipur | पश्चिम मेदिनीपुर | Medinipur | मेदिनीपुर
18 | Purba Bardhaman | पूर्व बर्धमान | Bardhaman | बर्धमान
19 | Purba Medinipur | पूर्व मेदिनीपुर | Tamluk | तमलुक
20 | Purulia | पुरुलिया
21 | South 24 Parganas | दक्षिण 24 परगना | Alipore | अलीपुर
22 | Uttar Dinajpur | उत्तर दिनाजपुर | Raiganj | रायगंज
@ 30 | Andaman and Nicobar Islands | अंडमान और निकोबार द्वीपसमूह
0 | Nicobar | निकोबार | Car Nicobar | कार निकोबार
1 | North and Middle Andaman | उत्तर और मध्य अंडमान | Mayabunder | मायाबंदर
2 | South Andaman | दक्षिण अंडमान | Sri Vijaya Puram | श्री विजयपुरम
@ 31 | Chandigarh | चंडीगढ़
0 | Chandigarh | चंडीगढ़
@ 32 | Dadra and Nagar Haveli and Daman and Diu | दादरा और नगर हवेली तथा दमन और दीव
1 | Dadra and Nagar Haveli | दादरा और नगर हवेली | Silvassa | सिलवासा
0 | Daman | दमन
2 | Diu | दीव
@ 33 | Delhi | दिल्ली
1 | Central Delhi | मध्य दिल्ली | Delhi | दिल्ली
2 | East Delhi | पूर्वी दिल्ली | Delhi | दिल्ली
0 | New Delhi | नई दिल्ली
3 | North Delhi | उत्तरी दिल्ली | Delhi | दिल्ली
4 | North East Delhi | उत्तर पूर्वी दिल्ली | Delhi | दिल्ली
5 | North West Delhi | उत्तर पश्चिमी दिल्ली | Delhi | दिल्ली
6 | Shahdara | शाहदरा | Delhi | दिल्ली
7 | South Delhi | दक्षिणी दिल्ली | Delhi | दिल्ली
8 | South East Delhi | दक्षिण पूर्वी दिल्ली | Delhi | दिल्ली
9 | South West Delhi | दक्षिण पश्चिमी दिल्ली | Delhi | दिल्ली
10 | West Delhi | पश्चिमी दिल्ली | Delhi | दिल्ली
@ 34 | Jammu and Kashmir | जम्मू और कश्मीर
1 | Anantnag | अनंतनाग
2 | Bandipora | बांदीपोरा
3 | Baramulla | बारामूला
4 | Budgam | बडगाम
5 | Doda | डोडा
6 | Ganderbal | गांदरबल
7 | Jammu | जम्मू
8 | Kathua | कठुआ
9 | Kishtwar | किश्तवाड़
10 | Kulgam | कुलगाम
11 | Kupwara | कुपवाड़ा
12 | Poonch | पुंछ
13 | Pulwama | पुलवामा
14 | Rajouri | राजौरी
15 | Ramban | रामबन
16 | Reasi | रियासी
17 | Samba | सांबा
18 | Shopian | शोपियां
0 | Srinagar | श्रीनगर
19 | Udhampur | उधमपुर
@ 35 | Lakshadweep | लक्षद्वीप
0 | Lakshadweep | लक्षद्वीप | Kavaratti | कवरत्ती
@ 36 | Puducherry | पुदुच्चेरी
1 | Karaikal | कराईकल
2 | Mahe | माहे
0 | Puducherry | पुदुच्चेरी
3 | Yanam | यनम
@ 37 | Ladakh | लद्दाख
1 | Kargil | कारगिल
0 | Leh | लेह
`;
