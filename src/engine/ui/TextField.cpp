#include "engine/ui/TextField.hpp"

#include "engine/drawing/Letters.hpp"
#include "engine/drawing/RichText.hpp"

#include <algorithm>
#include <cmath>

namespace engine {

namespace {

bool IsInsideCharacter(char byte) { return (static_cast<unsigned char>(byte) & 0xC0) == 0x80; }

int CharacterCount(std::string_view text) {
    return int(std::ranges::count_if(text, [](char byte) { return !IsInsideCharacter(byte); }));
}

std::size_t Before(const std::string& text, std::size_t place) {
    while (place > 0 && IsInsideCharacter(text[--place]))
        ;
    return place;
}

std::size_t After(const std::string& text, std::size_t place) {
    while (place < text.size() && ++place < text.size() && IsInsideCharacter(text[place]))
        ;
    return place;
}

}

void TextField::SetText(std::string text) {
    _value = std::move(text);
    _cursorPlace = _value.size();
    Show();
}

bool TextField::IsFocused() const {
    const Input* input = _input.Find();
    return input && input->Focused() == this;
}

void TextField::OnPointerClick(const PointerEvent&) {
    _cursorPlace = _value.size();
    _blink = 0;
    _input->Focus(this);
}

void TextField::OnKey(Key key) {
    switch (key) {
    case Key::Backspace: {
        const std::size_t from = Before(_value, _cursorPlace);
        std::string value = _value;
        value.erase(from, _cursorPlace - from);
        _cursorPlace = from;
        Change(std::move(value));
        break;
    }
    case Key::Delete: {
        std::string value = _value;
        value.erase(_cursorPlace, After(_value, _cursorPlace) - _cursorPlace);
        Change(std::move(value));
        break;
    }
    case Key::Left:
        _cursorPlace = Before(_value, _cursorPlace);
        break;
    case Key::Right:
        _cursorPlace = After(_value, _cursorPlace);
        break;
    case Key::Home:
        _cursorPlace = 0;
        break;
    case Key::End:
        _cursorPlace = _value.size();
        break;
    case Key::Enter:
    case Key::Escape:
        _input->Focus(nullptr);
        break;
    default:
        break;
    }
    _blink = 0;
}

void TextField::OnText(const std::string& written) {
    const std::string before = _value.substr(0, _cursorPlace), after = _value.substr(_cursorPlace);
    const std::string text = WritableText(before + written); // an accent may come after its letter
    std::size_t fitting = 0;                                 // of a text that was pasted, perhaps not all
    int room = std::max(_maximumLength - CharacterCount(after), CharacterCount(before));
    for (; room > 0 && fitting < text.size(); --room)
        fitting = After(text, fitting);
    _cursorPlace = fitting;
    Change(text.substr(0, fitting) + after);
}

void TextField::OnFocusLost() {
    Show();
    EditingEnded.Raise(_value);
}

void TextField::Change(std::string value) {
    if (value == _value)
        return;
    _value = std::move(value);
    Show();
    Changed.Raise(_value);
}

void TextField::Show() {
    if (_text)
        _text->SetText(WithoutTags(_value));
    if (_placeholder)
        _placeholder->SetActive(_value.empty());
    if (_cursor)
        _cursor->Holder().SetActive(false);
}

void TextField::OnUpdate() {
    if (!_cursor)
        return;
    _blink += Holder().GetWorld().Loop().UnscaledDeltaTime();
    const bool isShown = IsFocused() && std::fmod(_blink, 1.0) < 0.5;
    _cursor->Holder().SetActive(isShown);
    if (isShown && _text) {
        const int place = CharacterCount(std::string_view(_value).substr(0, _cursorPlace));
        const float left = _text->GetRect().Rectangle().x + _text->CharacterPosition(place).x;
        const Vector3 pen = _text->GetTransform().ToWorld().Point({left, 0, 0});
        _cursor->SetPosition({pen.x, _cursor->Position().y, pen.z}); // across the line, as its template says
    }
}

}
