#pragma once

#include "engine/base/Event.hpp"
#include "engine/ui/LastTap.hpp"
#include "engine/ui/Pointer.hpp"

namespace Ui {

// Tells those who follow it when a finger comes down on its object and when it is lifted.
class ClicksHandler : public engine::Component,
                      public engine::IPointerDownHandler,
                      public engine::IPointerUpHandler {
public:
    engine::Event<> PointerDown, PointerUp;

    void OnPointerDown(const engine::PointerEvent&) override {
        engine::LastTap::Current().Replace(Holder());
        PointerDown.Raise();
    }
    void OnPointerUp(const engine::PointerEvent&) override { PointerUp.Raise(); }
    void Cleanup() {
        PointerDown.Clear();
        PointerUp.Clear();
    }
};

}
