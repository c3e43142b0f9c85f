#pragma once

#include "engine/time/DateTime.hpp"

#include <stdexcept>
#include <vector>

namespace Foundation {

// A table cell that holds something else than its column promises.
class CellFormatError : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
    CellFormatError(std::string_view column, const CellFormatError& error)
        : runtime_error(std::string(column) + ": " + error.what()),
          Column(column) {}

    // Empty while only the cell's text is known.
    const std::string Column;
};

// Reads the cells of balance tables. A cell without text, or with a single "-", is empty and reads as zero,
// false or none. Blanks inside numbers and names don't count.
struct ParseExtension {
    static constexpr std::string_view EMPTY_FLAG = "-";

    static bool IsFieldEmpty(std::string_view field) { return field.empty() || field == EMPTY_FLAG; }
    // For cells that must not be empty.
    static std::string_view CheckForEmptiness(std::string_view field) {
        if (IsFieldEmpty(field))
            throw CellFormatError("NotEmpty field dont have value");
        return field;
    }
    static int TryParseToInt(std::string_view field);
    static std::int64_t TryParseToLong(std::string_view field);
    // The same without what is a slip of the finger and would not survive being multiplied: trillions.
    static std::int64_t TryParseToAmount(std::string_view field);
    static float TryParseToShare(std::string_view field);
    static bool TryParseToBool(std::string_view field);
    // Comma and point both mark the decimals.
    static float TryParseToFloat(std::string_view field);
    // Never fails: a name that the enumeration doesn't have gives its zero value.
    template <class E>
    static E TryParseToEnum(std::string_view field) {
        return static_cast<E>(ParseEnum(field, engine::TypeOf<E>()));
    }
    static std::int64_t ParseEnum(std::string_view field, const engine::Type& type);
    static std::vector<std::string> TryParseToStringArray(std::string_view field);
    static std::vector<int> TryParseToIntArray(std::string_view field);
    static std::vector<std::int64_t> TryParseToLongArray(std::string_view field);
    // A part that is no number, or none that could be meant, reads as 0.
    static std::vector<float> TryParseToFloatArray(std::string_view field);
    // "2026-12-23 18:30:00"; anything else is no date.
    static engine::DateTime StringToDateTime(std::string_view text) {
        return engine::DateTime::Parse(text).value_or(engine::DateTime());
    }
};

}
