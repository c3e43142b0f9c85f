#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/ui/Pointer.hpp"

namespace Features::BlackJack {

// Ends a mode's auto-roll as soon as its object is touched.
class DisableAutoRollOnPress final : public engine::Component, public engine::IPointerDownHandler {
public:
    void OnPointerDown(const engine::PointerEvent&) override;

private:
    Boot::GlobalState _mode = Boot::GlobalState::LoadBlackJackState;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    BOOST_DESCRIBE_CLASS(DisableAutoRollOnPress, (), (), (), (_mode))
};

}
