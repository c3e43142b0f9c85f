#pragma once

#include "engine/ui/Pointer.hpp"
#include "ui/components/ClicksHandler.hpp"

namespace Ui {

// The same, but deaf to a finger that is dragging something.
class ClicksHandlerUI final : public ClicksHandler {
public:
    void OnPointerDown(const engine::PointerEvent& event) override {
        if (!event.IsDragging)
            ClicksHandler::OnPointerDown(event);
    }
    void OnPointerUp(const engine::PointerEvent& event) override {
        if (!event.IsDragging)
            ClicksHandler::OnPointerUp(event);
    }
};

}
