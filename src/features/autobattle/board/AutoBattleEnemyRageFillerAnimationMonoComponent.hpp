#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "ui/widgets/FillBarVertical.hpp"
#include "ui/widgets/ProgressBarLightEffect.hpp"

namespace Features::AutoBattle {

// The flame beside an attacker. When it burns, he is the next to strike.
class AutoBattleEnemyRageFillerAnimationMonoComponent final : public engine::Component {
public:
    void OnCreated() override;
    // From 0 to 1.
    void UpdateRageFiller(double rage);

private:
    engine::Ref<engine::Transform> _scaleTransform, _flame;
    engine::Ref<engine::Image> _fill, _lightFill;
    engine::Ref<engine::ParticleSystem> _rageActivateParticle;
    Ui::FillBarVertical _bar;
    Ui::ProgressBarLightEffect _light;
    double _rage = 0;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    bool _isBurning = false;
    BOOST_DESCRIBE_CLASS(AutoBattleEnemyRageFillerAnimationMonoComponent, (), (), (),
                         (_scaleTransform, _flame, _fill, _lightFill, _rageActivateParticle))
};

}
