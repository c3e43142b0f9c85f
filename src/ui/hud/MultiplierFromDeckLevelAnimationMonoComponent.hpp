#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/tasks/Task.hpp"
#include "presentation/sounds/ISoundsService.hpp"

namespace Ui {

// Lets the badge of the player's bet jump onto the reward that it multiplies.
class MultiplierFromDeckLevelAnimationMonoComponent final : public engine::Component {
public:
    engine::Task<> Jump();

private:
    engine::Ref<engine::Transform> _root, _target;
    Presentation::SoundsGroupName _soundsGroupName{};
    Presentation::AudioClipName _audioClipName{};
    engine::Inject<Presentation::ISoundsService> _soundsService;

    BOOST_DESCRIBE_CLASS(MultiplierFromDeckLevelAnimationMonoComponent, (), (), (),
                         (_root, _target, _soundsGroupName, _audioClipName))
};

}
