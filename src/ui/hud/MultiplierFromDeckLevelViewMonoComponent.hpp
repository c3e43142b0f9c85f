#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"

namespace Ui {

// Tells in a bonus mode by how much the player's bet multiplies what he wins; hidden for the plain bet.
class MultiplierFromDeckLevelViewMonoComponent final : public engine::Component {
public:
    void OnStarted() override;
    void SetMultiplier(float multiplier);

private:
    engine::Ref<engine::Text> _text;
    engine::Inject<Boot::IGameModesService> _gameModesService;

    BOOST_DESCRIBE_CLASS(MultiplierFromDeckLevelViewMonoComponent, (), (), (), (_text))
};

}
