#pragma once

#include "engine/drawing/Graphic.hpp"
#include "engine/drawing/TextLayout.hpp"

namespace engine {

// Words on a canvas. Tags change parts of them: <color=#ffb400>, <size=150%> or <size=40>, <b>, each up to
// its end tag, <sprite=icons/coin> for a picture in the line, and <<> for a < that begins none.
class Text : public Graphic {
public:
    Text() = default;

    const std::string& GetText() const { return _text; }
    void SetText(std::string text) { Change(_text, std::move(text)); }
    const TextStyle& Style() const { return _style; }
    void SetStyle(const TextStyle& style) { Change(_style, style); }
    float FontSize() const { return _style.Size; }
    void SetFontSize(float size) { Change(_style.Size, size); }
    void SetGradient(std::optional<TextGradient> gradient) { Change(_style.Gradient, std::move(gradient)); }
    const Color& OutlineColor() const { return _style.OutlineColor; }
    void SetOutlineColor(const Color& color) { Change(_style.OutlineColor, color); }
    void SetOutlineWidth(float width) { Change(_style.OutlineWidth, width); }
    const Color& ShadowColor() const { return _style.ShadowColor; }
    void SetShadowColor(const Color& color) { Change(_style.ShadowColor, color); }
    TextAlignment Alignment() const { return _alignment; }
    void SetAlignment(TextAlignment alignment) { Change(_alignment, alignment); }
    float MinimumSize() const { return _minimumSize; }
    // Lets the font shrink down to this size until the words fit; 0 keeps it.
    void SetMinimumSize(float size) { Change(_minimumSize, size); }

    // How many characters show, tags not counted; below 0 all.
    void SetVisibleCharacters(int count) { _visibleCharacters = count; }
    int CharacterCount() const { return Layout().CharacterCount; }

    // What the text needs when no line has to break, or when lines break at the width.
    Vector2 PreferredSize() const;
    Vector2 PreferredSize(float width) const;
    // From the rectangle's lower left corner to the place before a character, for cursors.
    Vector2 CharacterPosition(int index) const;

    void Draw(DrawList& list) override;

protected:
    explicit Text(DrawnBy drawnBy) : Graphic(drawnBy) {}
    // Where the words go, in the object's own space, and how large one of their units is there.
    virtual Rect Area() const { return GetRect().Rectangle(); }
    virtual float UnitSize() const { return 1; }

private:
    template <class T, class Value>
    void Change(T& field, Value&& value) {
        if (field == value)
            return;
        field = std::forward<Value>(value);
        _isLaidOut = false;
    }
    TextOptions Options() const;
    const TextLayout& Layout() const;

    std::string _text;
    TextStyle _style;
    TextAlignment _alignment = TextAlignment::Center;
    bool _isWrapping = true;
    // With a minimum, the font size shrinks from the style's down to it until the words fit.
    float _minimumSize = 0;
    int _visibleCharacters = -1;
    mutable TextLayout _layout;
    mutable Vector2 _laidOutFor;
    mutable bool _isLaidOut = false;

    BOOST_DESCRIBE_CLASS(Text, (Graphic), (), (),
                         (_text, _style, _alignment, _isWrapping, _minimumSize, _visibleCharacters))
};

}
