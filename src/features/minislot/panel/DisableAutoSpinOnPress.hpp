#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/ui/Pointer.hpp"

namespace Features::MiniSlot {

// Ends the slot machine's spinning by itself as soon as its object is touched.
class DisableAutoSpinOnPress final : public engine::Component, public engine::IPointerDownHandler {
public:
    void OnPointerDown(const engine::PointerEvent&) override;

private:
    engine::Inject<Boot::IGameModesService> _gameModesService;
};

}
