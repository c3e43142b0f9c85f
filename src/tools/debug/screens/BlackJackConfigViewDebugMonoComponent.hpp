#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/drawing/Text.hpp"

namespace Tools {

// Names the outcome chain that decides the hands now.
class BlackJackConfigViewDebugMonoComponent final : public engine::Component {
public:
    void OnUpdate() override;

private:
    engine::Ref<engine::Text> _text;
    engine::Inject<Boot::IGameModesService> _gameModesService;

    BOOST_DESCRIBE_CLASS(BlackJackConfigViewDebugMonoComponent, (), (), (), (_text))
};

}
