#pragma once

#include "engine/base/Event.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/ui/Input.hpp"

namespace engine {

// A line that the player writes. It takes the keys when it is tapped.
class TextField final : public Component, public IPointerClickHandler, public IKeyHandler {
public:
    Event<const std::string&> Changed;
    // When the player is done: with the enter key, or by tapping elsewhere.
    Event<const std::string&> EditingEnded;

    const std::string& GetText() const { return _value; }
    void SetText(std::string text);

    void OnCreated() override { Show(); }
    void OnUpdate() override;
    void OnPointerClick(const PointerEvent& event) override;
    void OnKey(Key key) override;
    void OnText(const std::string& text) override;
    void OnFocusLost() override;

private:
    bool IsFocused() const;
    void Change(std::string value);
    void Show();

    Ref<Text> _text;
    Ref<SceneObject> _placeholder; // shown while it is empty
    Ref<RectTransform> _cursor;
    int _maximumLength = 30;
    std::string _value;
    std::size_t _cursorPlace = 0; // in bytes
    double _blink = 0;
    Inject<Input> _input;

    BOOST_DESCRIBE_CLASS(TextField, (), (), (), (_text, _placeholder, _cursor, _maximumLength, _value))
};

}
