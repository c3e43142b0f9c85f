#include "engine/drawing/TextLayout.hpp"

#include "engine/drawing/RichText.hpp"

#include <algorithm>

namespace engine {

namespace {

struct Line {
    std::size_t Begin = 0, End = 0; // of its characters, the break not counted
    float Width = 0;
    float Size = 0; // of its largest letter
};

class Setter {
public:
    Setter(std::string_view text, const TextStyle& style, const TextOptions& options, Vector2 room)
        : _style(style),
          _options(options),
          _room(room),
          _font(style.Font ? *style.Font : *Font::Get()),
          _characters(ReadRichText(text, style.Size)) {}

    // The largest size from the minimum up with which everything fits.
    void Fit() {
        Break(1);
        const float smallest = _options.MinimumSize / _style.Size;
        if (_options.MinimumSize <= 0 || smallest >= 1 || Fits())
            return;
        float low = smallest, high = 1;
        for (int step = 0; step < 7; ++step) {
            const float middle = (low + high) / 2;
            Break(middle);
            (Fits() ? low : high) = middle;
        }
        Break(low);
    }

    TextLayout Set() const {
        TextLayout layout;
        layout.CharacterCount = int(_characters.size());
        layout.Pens.resize(_characters.size() + 1);
        layout.Size = Size();
        const int column = int(_options.Alignment) % 3, row = int(_options.Alignment) / 3;
        const float free = _room.y > 0 ? _room.y - layout.Size.y : 0;
        float top = layout.Size.y + free * float(2 - row) / 2;
        for (const Line& line : _lines) {
            const float left = _room.x > 0 ? (_room.x - line.Width) * float(column) / 2 : 0;
            // Capitals stand in the middle of their line, as the eye expects of numbers and buttons.
            const float baseline = top - (HeightOf(line) + _font.CapitalHeight() * line.Size) / 2;
            SetLine(line, {left, baseline}, layout);
            top -= HeightOf(line);
        }
        return layout;
    }

private:
    float SizeOf(const RichCharacter& character) const { return character.Size * _scale; }
    float HeightOf(const Line& line) const { return line.Size * _font.LineHeight() * _style.LineSpacing; }

    float AdvanceOf(std::size_t index) const {
        const RichCharacter& character = _characters[index];
        const float size = SizeOf(character);
        if (character.Sprite)
            return size * SpriteHeight * character.Sprite->Size.x / character.Sprite->Size.y;
        const bool hasNext = index + 1 < _characters.size() && !_characters[index + 1].Sprite;
        const float kerning = hasNext ? _font.Kerning(character.Letter, _characters[index + 1].Letter) : 0;
        return size * (_font.GetGlyph(character.Letter).Advance + kerning);
    }

    Vector2 Size() const {
        Vector2 size;
        for (const Line& line : _lines)
            size = {std::max(size.x, line.Width), size.y + HeightOf(line)};
        return size;
    }

    bool Fits() const {
        const Vector2 size = Size();
        return (_room.x <= 0 || size.x <= _room.x) && (_room.y <= 0 || size.y <= _room.y);
    }

    void Break(float scale) {
        _scale = scale;
        _lines.clear();
        std::size_t begin = 0;
        while (begin <= _characters.size()) {
            const Line line = TakeLine(begin);
            _lines.push_back(line);
            const bool isAtBreak = line.End < _characters.size() && (_characters[line.End].Letter == '\n' ||
                                                                     _characters[line.End].Letter == ' ');
            if (line.End == _characters.size())
                break;
            begin = isAtBreak ? line.End + 1 : line.End;
        }
    }

    Line TakeLine(std::size_t begin) const {
        Line line{begin, begin, 0, _style.Size * _scale};
        std::optional<Line> lastWord; // the line up to the last space
        for (std::size_t index = begin; index < _characters.size(); ++index) {
            const char32_t letter = _characters[index].Letter;
            if (letter == '\n')
                break;
            if (letter == ' ')
                lastWord = line;
            const float advance = AdvanceOf(index);
            const bool isFull =
                _options.IsWrapping && _room.x > 0 && line.Width + advance > _room.x * 1.0001f;
            if (isFull && letter != ' ' && line.End > begin)
                return lastWord.value_or(line);
            line.Width += advance;
            line.Size = std::max(line.Size, SizeOf(_characters[index]));
            line.End = index + 1;
        }
        return line;
    }

    void SetLine(const Line& line, Vector2 pen, TextLayout& layout) const {
        for (std::size_t index = line.Begin; index < line.End; ++index) {
            const RichCharacter& character = _characters[index];
            const float size = SizeOf(character), advance = AdvanceOf(index);
            layout.Pens[index] = pen;
            TextLayout::Letter letter{.Sprite = character.Sprite,
                                      .Color = character.Color,
                                      .Size = size,
                                      .IsBold = character.IsBold,
                                      .Index = int(index)};
            if (character.Sprite) {
                const float middle = pen.y + _font.CapitalHeight() * size / 2, height = size * SpriteHeight;
                letter.Place = {pen.x, middle - height / 2, advance, height};
                layout.Letters.push_back(std::move(letter));
            } else if (const Glyph& glyph = _font.GetGlyph(character.Letter); glyph.Texture) {
                letter.Glyph = &glyph;
                letter.Place = {pen.x + glyph.Place.x * size, pen.y + glyph.Place.y * size,
                                glyph.Place.width * size, glyph.Place.height * size};
                layout.Letters.push_back(std::move(letter));
            }
            pen.x += advance;
        }
        layout.Pens[line.End] = pen;
    }

    static constexpr float SpriteHeight = 1.1f; // of the font size

    const TextStyle& _style;
    const TextOptions& _options;
    Vector2 _room;
    Font& _font;
    std::vector<RichCharacter> _characters;
    std::vector<Line> _lines;
    float _scale = 1;
};

}

TextLayout TextLayout::Of(std::string_view text, const TextStyle& style, const TextOptions& options,
                          Vector2 room) {
    Setter setter(text, style, options, room);
    setter.Fit();
    return setter.Set();
}

}
