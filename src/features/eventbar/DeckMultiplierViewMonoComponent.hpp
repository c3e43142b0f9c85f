#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"

namespace Features::EventBar {

// The bet, which multiplies them.
class DeckMultiplierViewMonoComponent final : public engine::Component {
public:
    void OnStarted() override;

private:
    engine::Ref<engine::Image> _badge;
    engine::Ref<engine::Text> _text;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    BOOST_DESCRIBE_CLASS(DeckMultiplierViewMonoComponent, (), (), (), (_badge, _text))
};

}
