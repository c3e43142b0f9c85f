#pragma once

#include "engine/scopes/Inject.hpp"
#include "engine/ui/Pointer.hpp"
#include "ui/components/Haste.hpp"

namespace Ui {

// Takes taps on its object for the player's wish to go on.
class HurryOnTap final : public engine::Component, public engine::IPointerClickHandler {
public:
    void OnPointerClick(const engine::PointerEvent&) override { _haste->Hurry(); }

private:
    engine::Inject<Haste> _haste;
};

}
