#pragma once

#include "rewards/reveal/RewardAnimationConfig.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/PanelAnimationsMonoComponent.hpp"

namespace Rewards {

// Takes the other panels away for a reveal.
class RewardAnimationUIDecoration final : public engine::Object {
public:
    explicit RewardAnimationUIDecoration(engine::Config<RewardAnimationConfig> config)
        : _config(std::move(config)) {}
    engine::Task<> StartUI();
    // Brings back whatever is open then.
    engine::Task<> EndUI();

private:
    using Animation = engine::Task<> (Ui::PanelAnimationsMonoComponent::*)();
    engine::Task<> HideUnderWindow(engine::CancellationToken token);
    engine::Task<> Play(Animation animation, bool isAwaited) const;

    engine::Config<RewardAnimationConfig> _config;
    engine::CancellationSource _start;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
