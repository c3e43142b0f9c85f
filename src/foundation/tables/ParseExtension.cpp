/*
 * Turns the text of table cells into numbers, flags, enumeration values and lists. Single values
 * are checked for emptiness, stripped of blanks and read by ReadNumber, which must use up the
 * whole text. Lists are cut at commas by Parts and then read part by part. Misfits raise
 * CellFormatError with the original text, except in enumerations and float lists, which fall back
 * to zero.
 */
#include "foundation/tables/ParseExtension.hpp"

#include <algorithm>
#include <cctype>
#include <charconv>
#include <cmath>

namespace Foundation {

namespace {

// Spreadsheets write them between the digits of large numbers.
std::string WithoutNoBreakSpaces(std::string_view field) {
    std::string text(field);
    for (const std::string_view space : {"\u00A0", "\u2007", "\u2009", "\u202F"})
        for (auto place = text.find(space); place != std::string::npos; place = text.find(space, place))
            text.erase(place, space.size());
    return text;
}

std::string WithoutBlanks(std::string_view field) {
    std::string text = WithoutNoBreakSpaces(field);
    std::erase_if(text, [](unsigned char letter) { return std::isspace(letter); });
    return text;
}

template <class Number>
std::optional<Number> ReadNumber(std::string_view text) {
    // from_chars accepts a minus but no plus, so "+5" loses its sign here. "+-5" keeps it and
    // fails, where stripping would have made it -5.
    if (text.starts_with('+') && !text.starts_with("+-"))
        text.remove_prefix(1);
    Number number{};
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    // Text left over counts as failure: "12.5" read as an integer stops at the point and gives
    // nothing. So does a number outside the range of its type.
    if (error != std::errc() || end != text.data() + text.size())
        return std::nullopt;
    return number;
}

// Comparisons with "nan" are false, and infinity exceeds the limit, so both are refused although
// from_chars can read them.
bool IsShare(float number) { return std::abs(number) <= 1'000'000'000; } // and no "nan"

template <class Number>
Number ParseInteger(std::string_view field) {
    if (const auto number = ReadNumber<Number>(WithoutBlanks(field)))
        return *number;
    throw CellFormatError("\"" + std::string(field) + "\" is no whole number");
}

std::vector<std::string> Parts(std::string_view field) {
    std::vector<std::string> parts;
    if (ParseExtension::IsFieldEmpty(field))
        return parts;
    const std::string text = WithoutBlanks(field);
    // The condition includes text.size(), so a trailing comma yields a last empty part: "a," gives
    // "a" and "".
    for (std::size_t begin = 0; begin <= text.size();) {
        const std::size_t end = std::min(text.find(',', begin), text.size());
        parts.push_back(text.substr(begin, end - begin));
        begin = end + 1;
    }
    return parts;
}

template <class Value, class Read>
std::vector<Value> ParseArray(std::string_view field, const Read& read) {
    std::vector<Value> values;
    for (const std::string& part : Parts(field))
        values.push_back(read(part));
    return values;
}

}

int ParseExtension::TryParseToInt(std::string_view field) {
    return IsFieldEmpty(field) ? 0 : ParseInteger<int>(field);
}

std::int64_t ParseExtension::TryParseToLong(std::string_view field) {
    return IsFieldEmpty(field) ? 0 : ParseInteger<std::int64_t>(field);
}

// Both ends of the range are allowed: 1,000,000,000,000 passes, one more throws.
std::int64_t ParseExtension::TryParseToAmount(std::string_view field) {
    constexpr std::int64_t largest = 1'000'000'000'000;
    const std::int64_t amount = TryParseToLong(field);
    if (amount < -largest || amount > largest)
        throw CellFormatError("\"" + std::string(field) + "\" is too large");
    return amount;
}

float ParseExtension::TryParseToShare(std::string_view field) {
    const float share = TryParseToFloat(field);
    if (!IsShare(share))
        throw CellFormatError("\"" + std::string(field) + "\" is too large");
    return share;
}

bool ParseExtension::TryParseToBool(std::string_view field) {
    if (IsFieldEmpty(field))
        return false;
    std::string text = WithoutBlanks(field);
    std::ranges::transform(text, text.begin(),
                           [](unsigned char letter) { return char(std::tolower(letter)); });
    if (text != "true" && text != "false")
        throw CellFormatError("\"" + std::string(field) + "\" is neither true nor false");
    return text == "true";
}

float ParseExtension::TryParseToFloat(std::string_view field) {
    if (IsFieldEmpty(field))
        return 0;
    std::string text = WithoutNoBreakSpaces(field);
    // "1,5" becomes "1.5". A number with both marks, such as "1,234.5", becomes "1.234.5" and is
    // refused.
    std::ranges::replace(text, ',', '.');
    // from_chars doesn't skip leading spaces and the reader refuses trailing ones, so both ends
    // are trimmed. If only spaces were there, the text becomes empty and throws below.
    text.erase(0, text.find_first_not_of(' '));
    text.erase(text.find_last_not_of(' ') + 1);
    const auto number = ReadNumber<float>(text);
    if (!number)
        throw CellFormatError("\"" + std::string(field) + "\" is no number");
    return *number;
}

// Parts are joined bit by bit: names worth 1 and 4 in "A,B" give 5. Numbers are accepted as well
// as names, but a single unknown part makes the whole result 0.
std::int64_t ParseExtension::ParseEnum(std::string_view field, const engine::Type& type) {
    if (IsFieldEmpty(field))
        return 0;
    std::int64_t joined = 0;
    for (const std::string& part : Parts(field)) {
        const auto value = type.ValueOf(part) ? type.ValueOf(part) : ReadNumber<std::int64_t>(part);
        if (!value)
            return 0;
        joined |= *value;
    }
    return joined;
}

std::vector<std::string> ParseExtension::TryParseToStringArray(std::string_view field) {
    return Parts(field);
}

// Unlike a whole empty cell, an empty part isn't zero here: "1,,2" throws.
std::vector<int> ParseExtension::TryParseToIntArray(std::string_view field) {
    return ParseArray<int>(field, ParseInteger<int>);
}

std::vector<std::int64_t> ParseExtension::TryParseToLongArray(std::string_view field) {
    return ParseArray<std::int64_t>(field, ParseInteger<std::int64_t>);
}

// The comma separates parts, so only a point marks decimals: "1,5" is 1 and 5. "0.5,abc,2" gives
// 0.5, 0 and 2.
std::vector<float> ParseExtension::TryParseToFloatArray(std::string_view field) {
    return ParseArray<float>(field, [](const std::string& part) {
        const float share = ReadNumber<float>(part).value_or(0);
        return IsShare(share) ? share : 0;
    });
}

}
