/*
 * Finds the line on which a path into a JSON text begins, without building a document. The reader
 * pulls characters through an iterator that counts line breaks into an int of LineOf, and its
 * events drive a handler that compares a stack of open levels with the path. Both share that int,
 * so a match records the line the reader has reached at that moment.
 */
#include "engine/reflection/JsonLines.hpp"

#include "engine/reflection/Json.hpp"

namespace engine {

namespace {

// Hands the text to the reader and counts the lines that it has passed.
struct CountingIterator {
    using iterator_category = std::input_iterator_tag;
    using value_type = char;
    using difference_type = std::ptrdiff_t;
    using pointer = const char*;
    using reference = const char&;

    const char* Place;
    // Points to one counter, so copies of the iterator go on counting together.
    int* Line;
    reference operator*() const { return *Place; }
    CountingIterator& operator++() {
        *Line += *Place == '\n';
        ++Place;
        return *this;
    }
    bool operator==(const CountingIterator& other) const { return Place == other.Place; }
};

// Follows the events of the reader and remembers where the longest known part of the path began.
class PathFinder final : public nlohmann::json_sax<Json> {
public:
    PathFinder(std::span<const std::string> path, const int& line) : _path(path), _line(line) {}
    int Found() const { return _found; }

    bool null() override { return Value(); }
    bool boolean(bool) override { return Value(); }
    bool number_integer(number_integer_t) override { return Value(); }
    bool number_unsigned(number_unsigned_t) override { return Value(); }
    bool number_float(number_float_t, const string_t&) override { return Value(); }
    bool string(string_t&) override { return Value(); }
    bool binary(binary_t&) override { return Value(); }
    bool start_object(std::size_t) override { return Open(false); }
    bool start_array(std::size_t) override { return Open(true); }
    bool end_object() override { return Close(); }
    bool end_array() override { return Close(); }
    bool key(string_t& name) override {
        _levels.back().Name = name;
        Compare();
        return true;
    }
    // Ends the reading; what was found before the mistake still stands.
    bool parse_error(std::size_t, const std::string&, const nlohmann::detail::exception&) override {
        return false;
    }

private:
    struct Level {
        bool IsArray;
        int Index = -1;
        std::string Name;
    };
    // Each open level must equal the path's part at its depth, and only a deeper match than before
    // is kept. For the path "a", "2", the key a gives depth 1 and the third element of its array
    // depth 2.
    void Compare() {
        for (std::size_t depth = 0; depth < _levels.size(); ++depth)
            if (depth >= _path.size() || _levels[depth].Name != _path[depth])
                return;
        if (_levels.size() > _depth) {
            _depth = _levels.size();
            _found = _line;
        }
    }
    // Only array elements are compared here; a member was compared at its key.
    bool Value() {
        if (!_levels.empty() && _levels.back().IsArray) {
            _levels.back().Name = std::to_string(++_levels.back().Index);
            Compare();
        }
        return true;
    }
    bool Open(bool isArray) {
        // A container is itself an element of an array around it, so it is counted before its own
        // level opens.
        Value();
        _levels.push_back({isArray});
        return true;
    }
    bool Close() {
        _levels.pop_back();
        return true;
    }

    std::span<const std::string> _path;
    const int& _line;
    std::vector<Level> _levels;
    std::size_t _depth = 0;
    int _found = 1;
};

}

int LineOf(std::string_view text, std::span<const std::string> path) {
    int line = 1;
    PathFinder finder(path, line);
    const char* begin = text.data();
    Json::sax_parse(CountingIterator{begin, &line}, CountingIterator{begin + text.size(), &line}, &finder,
                    nlohmann::detail::input_format_t::json, true, true);
    return finder.Found();
}

}
