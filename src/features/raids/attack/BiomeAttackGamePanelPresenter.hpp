#pragma once

#include "boot/camera/ICameraService.hpp"
#include "engine/config/Config.hpp"
#include "features/kingdom/buildings/BuildBiomeElement.hpp"
#include "features/raids/FakeAttackSetup.hpp"
#include "features/raids/attack/BiomeAttackConfig.hpp"
#include "features/raids/attack/BiomeAttackGamePanel.hpp"
#include "ui/panels/IUIFactory.hpp"
#include "ui/panels/PanelPresenter.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::Raids {

class BiomeAttackGamePanelPresenter final : public Ui::PanelPresenter<BiomeAttackGamePanel> {
public:
    struct Target {
        engine::Ref<engine::Button> Mark;
        engine::Ref<Kingdom::BuildBiomeElement> Building;
    };

    engine::Task<> Initialize() override;
    void ShowIsland(const FakePlayer& enemy,
                    const std::vector<engine::Ref<Kingdom::BuildBiomeElement>>& buildings);
    const std::vector<Target>& Targets() const { return _targets; }
    // The middle of what stands there, in the world.
    static engine::Vector3 AimOf(Kingdom::BuildBiomeElement& building);
    // From the shot on nothing can be changed any more. What will be hit keeps its mark until then.
    void PrepareAttack(const std::vector<Target>& chosen);
    void ShowHit(const Target& target);
    engine::Task<> PlayRadioAnimationEffect();
    engine::Task<> ShowReward(bool isShield);

    // At most ten characters.
    static std::string GetNickName(const std::string& name);

private:
    // On their buildings, which a window of another shape shows elsewhere.
    void PlaceMarks() const;

    std::vector<Target> _targets;
    engine::Config<BiomeAttackConfig> _config;
    engine::Inject<Boot::ICameraService> _cameraService;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
};

}
