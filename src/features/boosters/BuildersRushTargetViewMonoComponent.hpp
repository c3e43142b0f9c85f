#pragma once

#include "engine/config/Config.hpp"
#include "engine/templates/Templates.hpp"
#include "features/boosters/IBuildersRushTargetView.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::Boosters {

struct BuildersRushConfig {
    static constexpr const char* FileName = "boosters/BuildersRush";

    // The badge on the button of a building.
    engine::TemplateHandle TargetView;
};
BOOST_DESCRIBE_STRUCT(BuildersRushConfig, (), (TargetView))

// Makes room on a building's button for the badge with its discount.
class BuildersRushTargetViewMonoComponent final : public engine::Component, public IBuildersRushTargetView {
public:
    void EnableDiscount(int discount) override;
    void ForceDestroyView() override;
    engine::Task<> DisableDiscount() override;

private:
    engine::Ref<engine::RectTransform> _cardRoot, _starsRoot, _iconRoot;
    engine::Ref<engine::SceneObject> _spawnRoot;
    float _targetHeight = 0, _starsPositionY = 0, _iconPositionY = 0;
    engine::Ref<Foundation::Actor> _view;
    engine::Vector2 _defaultCardRootSizeDelta, _starsRootDefaultAnchoredPosition,
        _iconRootDefaultAnchoredPosition;
    engine::Config<BuildersRushConfig> _config;
    BOOST_DESCRIBE_CLASS(BuildersRushTargetViewMonoComponent, (), (), (),
                         (_cardRoot, _starsRoot, _iconRoot, _spawnRoot, _targetHeight, _starsPositionY,
                          _iconPositionY))
};

}
