#pragma once

#include "engine/base/Ref.hpp"
#include "engine/time/DateTime.hpp"

#include <string>
#include <utility>

namespace Foundation {
class Actor;
}

namespace Features::BlackJack {

// What the owner of a button can do with it. All of it outlasts the closing of the screen.
class IEventButton {
public:
    virtual ~IEventButton() = default;
    // None while the screen is closed.
    virtual engine::Ref<Foundation::Actor> Actor() const = 0;
    // The red mark beside the picture: "!" for something new, or a number; none for an empty text.
    virtual void SetMark(std::string mark) = 0;
    // Such as for a booster whose time was prolonged.
    virtual void SetEndDate(engine::DateTime endDate) = 0;
    // Takes it off the screen at once.
    virtual void End() = 0;
};

// A button on the blackjack screen for as long as its owner keeps this value:
//     _button = _eventButtons->AddEventButton({.ContentType = ContentType::Tournament, .EndDate =
//     run.EndDate}); _button->SetMark("!");
class [[nodiscard]] EventButton {
public:
    EventButton() = default;
    explicit EventButton(engine::Share<IEventButton> button) : _button(std::move(button)) {}
    EventButton(EventButton&& other) noexcept : _button(std::exchange(other._button, nullptr)) {}
    EventButton& operator=(EventButton other) noexcept {
        std::swap(_button, other._button);
        return *this;
    }
    ~EventButton() {
        if (_button)
            _button->End();
    }

    IEventButton* operator->() const { return _button.Get(); }
    explicit operator bool() const { return bool(_button); }

private:
    engine::Share<IEventButton> _button;
};

}
