#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "engine/tasks/Task.hpp"

#include <functional>

namespace Presentation {

// Brings a large win of an event's currency to its panel: the currency's icon swells and sinks where it was
// won, while a stream of small ones and at last the icon itself fly to the panel. The object goes by itself.
class EventElementsMonoComponent final : public engine::Component {
public:
    // Ends with the first landing. The action runs with each.
    engine::Task<> Play(engine::Ref<engine::Transform> from, engine::Ref<engine::Transform> to,
                        engine::SpriteHandle icon, int rewardParticlesCount,
                        std::function<void()> pumpAction = {});

private:
    void Show(const engine::SpriteHandle& icon);
    void PlayIconAnimation();
    engine::Task<> PlayPanelFlight(int streamCount);
    engine::Task<> DisposeLater();

    engine::Ref<engine::ParticleAttractor> _attractor;
    engine::Ref<engine::ParticleSystem> _uiBaseParticle, _uiFinalParticle, _uiBackShineParticle;
    engine::Ref<engine::Image> _iconImage;
    engine::Ref<engine::Transform> _resourceIconScaleRoot, _resourceIconPunchRoot;
    engine::Subscription _landings;
    bool _hasLanded = false;

    BOOST_DESCRIBE_CLASS(EventElementsMonoComponent, (), (), (),
                         (_attractor, _uiBaseParticle, _uiFinalParticle, _uiBackShineParticle, _iconImage,
                          _resourceIconScaleRoot, _resourceIconPunchRoot))
};

}
