/*
 * Turns text with tags into a list of styled characters. Reader keeps a stack of styles: an
 * opening tag pushes a changed copy of the top one, a closing tag pops it, and each letter copies
 * whatever is on top. What Obey doesn't accept as a tag stays in the text as ordinary letters.
 */
#include "engine/drawing/RichText.hpp"

#include "engine/drawing/Letters.hpp"

#include <charconv>

namespace engine {

namespace {

std::optional<float> SizeFrom(std::string_view value, float fontSize) {
    float number = 0;
    const auto [end, error] = std::from_chars(value.data(), value.data() + value.size(), number);
    if (error != std::errc())
        return std::nullopt;
    // For a font size of 20, "150%" gives 30 and "24" gives 24. The percentage refers to the font
    // size given to the reader, not to an enclosing size tag.
    return std::string_view(end, value.data() + value.size()) == "%" ? fontSize * number / 100 : number;
}

class Reader {
public:
    // This base style has no name in _names, so End can't pop it and _styles.back() stays valid.
    explicit Reader(float fontSize) : _fontSize(fontSize) { _styles.push_back({.Size = fontSize}); }

    std::vector<RichCharacter> Read(std::string_view text) {
        while (!text.empty()) {
            if (text.front() == '<')
                if (const auto end = text.find('>');
                    end != std::string_view::npos && Obey(text.substr(1, end - 1))) {
                    text.remove_prefix(end + 1);
                    continue;
                }
            RichCharacter character = _styles.back();
            character.Letter = TakeLetter(text);
            _characters.push_back(std::move(character));
        }
        // Gives the list away, so a reader serves for one text.
        return std::move(_characters);
    }

private:
    // False when it is no tag.
    bool Obey(std::string_view tag) {
        if (tag.starts_with('/'))
            return End(tag.substr(1));
        const auto equals = tag.find('=');
        const std::string_view name = tag.substr(0, equals);
        std::string_view value = equals == std::string_view::npos ? "" : tag.substr(equals + 1);
        if (value.size() >= 2 && value.front() == '"' && value.back() == '"')
            value = value.substr(1, value.size() - 2);
        RichCharacter style = _styles.back();
        // The tag <<> stands for a single "<", which is how WithoutTags writes it.
        if (tag == "<") {
            style.Letter = '<';
            _characters.push_back(std::move(style));
            return true;
        }
        // A sprite is a character by itself in the current style. Nothing is pushed, so it needs
        // no closing tag.
        if (name == "sprite") {
            TextForm<SpriteHandle>::FromText(style.Sprite, value);
            _characters.push_back(std::move(style));
            return true;
        }
        // A color or size whose value can't be read counts as no tag, just like an unknown name,
        // and is shown as written.
        if (name == "b")
            style.IsBold = true;
        else if (const auto color = Color::Parse(value); name == "color" && color)
            style.Color = color;
        else if (const auto size = SizeFrom(value, _fontSize); name == "size" && size)
            style.Size = *size;
        else
            return false;
        // Styles and names grow and shrink together, with one style more than names.
        _styles.push_back(std::move(style));
        _names.emplace_back(name);
        return true;
    }

    bool End(std::string_view name) {
        // Only the innermost open tag can be closed: in <b><size=20></b> the last tag is shown as
        // text.
        if (_names.empty() || _names.back() != name)
            return false;
        _names.pop_back();
        _styles.pop_back();
        return true;
    }

    float _fontSize;
    std::vector<RichCharacter> _styles;
    std::vector<std::string_view> _names;
    std::vector<RichCharacter> _characters;
};

}

std::vector<RichCharacter> ReadRichText(std::string_view text, float fontSize) {
    return Reader(fontSize).Read(text);
}

std::string WithoutTags(std::string_view text) {
    std::string plain;
    // Tags aren't removed but made harmless to ReadRichText: "a<b>" becomes "a<<>b>", which reads
    // back as the same four letters.
    for (const char letter : text)
        plain += letter == '<' ? "<<>" : std::string(1, letter);
    return plain;
}

}
