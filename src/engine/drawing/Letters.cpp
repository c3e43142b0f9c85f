/*
 * Reduces UTF-8 text to what the font can show. WritableText walks the text with TakeLetter, joins
 * a free-standing accent to the letter before it through Composed and the accents table, and drops
 * characters without an advance. VisibleText then trims that result to the stretch between its
 * first and last glyph with a width.
 */
#include "engine/drawing/Letters.hpp"

#include "engine/drawing/Font.hpp"

#include <algorithm>

namespace engine {

namespace {

struct Accent {
    char32_t Sign;
    std::string_view Letters; // each followed by what the accent makes of it
};
// Of today's European languages and of Vietnamese.
constexpr Accent accents[]{
    {U'\u0300', "AÀEÈIÌOÒUÙaàeèiìoòuùÂẦâầĂẰăằÊỀêềÔỒôồƠỜơờƯỪưừYỲyỳ"},
    {U'\u0301', "AÁEÉIÍOÓUÚYÝaáeéiíoóuúyýCĆcćLĹlĺNŃnńRŔrŕSŚsśZŹzźÂẤâấĂẮăắÊẾêếÔỐôốƠỚơớƯỨưứ"
                "ΑΆΕΈΗΉΙΊΟΌΥΎΩΏαάεέηήιίοόυύωώϊΐϋΰ"},
    {U'\u0302', "AÂEÊIÎOÔUÛaâeêiîoôuûCĈcĉGĜgĝHĤhĥJĴjĵSŜsŝWŴwŵYŶyŷẠẬạậẸỆẹệỌỘọộ"},
    {U'\u0303', "AÃNÑOÕaãnñoõIĨiĩUŨuũÂẪâẫĂẴăẵEẼeẽÊỄêễÔỖôỗƠỠơỡƯỮưữYỸyỹ"},
    {U'\u0304', "AĀaāEĒeēIĪiīOŌoōUŪuū"},
    {U'\u0306', "AĂaăEĔeĕGĞgğIĬiĭOŎoŏUŬuŭУЎИЙийуўẠẶạặ"},
    {U'\u0307', "CĊcċEĖeėGĠgġIİZŻzż"},
    {U'\u0308', "AÄEËIÏOÖUÜaäeëiïoöuüyÿYŸЕЁІЇеёіїΙΪΥΫιϊυϋ"},
    {U'\u0309', "AẢaảÂẨâẩĂẲăẳEẺeẻÊỂêểIỈiỉOỎoỏÔỔôổƠỞơởUỦuủƯỬưửYỶyỷ"},
    {U'\u030a', "AÅaåUŮuů"},
    {U'\u030b', "OŐoőUŰuű"},
    {U'\u030c', "CČcčDĎdďEĚeěLĽlľNŇnňRŘrřSŠsšTŤtťZŽzž"},
    {U'\u031b', "OƠoơUƯuư"},
    {U'\u0323', "AẠaạEẸeẹIỊiịOỌoọƠỢơợUỤuụƯỰưựYỴyỵ"},
    {U'\u0326', "SȘsșTȚtț"},
    {U'\u0327', "CÇcçGĢgģKĶkķLĻlļNŅnņRŖrŗSŞsşTŢtţ"},
    {U'\u0328', "AĄaąEĘeęIĮiįUŲuų"},
};

// The letter with the accent, as one character; nothing when there is none.
std::string_view Composed(std::string_view letter, char32_t accent) {
    const auto known = std::ranges::find(accents, accent, &Accent::Sign);
    // An empty letter, as when a text begins with an accent, is ruled out here because it would
    // match the first pair.
    std::string_view letters = known == std::end(accents) || letter.empty() ? "" : known->Letters;
    while (!letters.empty()) {
        // Each round uses up one pair, the plain letter and its composed form, so a match is
        // tested against plain letters only.
        const bool isFound = letters.starts_with(letter);
        TakeLetter(letters);
        const std::string_view composed = letters;
        TakeLetter(letters);
        if (isFound)
            return composed.substr(0, composed.size() - letters.size());
    }
    return {};
}

}

char32_t TakeLetter(std::string_view& text) {
    const auto first = std::uint8_t(text.front());
    text.remove_prefix(1);
    // The first byte tells how many follow, and the mask keeps its own bits: é is C3 A9, so one
    // follows, 3 is left of C3, and 3 << 6 | 0x29 gives 0xe9.
    const int more = first >= 0xf0 ? 3 : first >= 0xe0 ? 2 : first >= 0xc0 ? 1 : 0;
    char32_t letter = more ? first & (0x3f >> more) : first;
    // Stops at a byte that doesn't continue the character, so a cut-off one leaves the next letter
    // whole.
    for (int index = 0; index < more && !text.empty() && (text.front() & 0xc0) == 0x80; ++index) {
        letter = letter << 6 | (text.front() & 0x3f);
        text.remove_prefix(1);
    }
    return letter;
}

std::string WritableText(std::string_view text) {
    const FontHandle font = Font::Get();
    if (font->GetGlyph('a').Advance <= 0)
        return std::string(text); // its file is missing, which the log tells
    std::string writable;
    std::size_t last = 0; // where its last letter begins
    while (!text.empty()) {
        const std::string_view rest = text;
        const char32_t letter = TakeLetter(text);
        // After a join, last stays where it is, so accents can pile up: A with U+0302 becomes Â,
        // and that with U+0300 becomes Ầ.
        const std::string_view composed = Composed(std::string_view(writable).substr(last), letter);
        if (!composed.empty())
            writable.replace(last, std::string::npos, composed);
        else if (font->GetGlyph(letter).Advance > 0) {
            last = writable.size();
            writable += rest.substr(0, rest.size() - text.size());
        }
    }
    return writable;
}

std::string VisibleText(std::string_view text) {
    const std::string writable = WritableText(text);
    // With no visible glyph, end stays 0 and the result is empty. For " ab " they become 1 and 3.
    std::size_t begin = writable.size(), end = 0;
    for (std::string_view rest = writable; !rest.empty();) {
        const std::size_t place = writable.size() - rest.size();
        if (Font::Get()->GetGlyph(TakeLetter(rest)).Place.width <= 0)
            continue;
        begin = std::min(begin, place);
        end = writable.size() - rest.size();
    }
    return end > 0 ? writable.substr(begin, end - begin) : "";
}

}
