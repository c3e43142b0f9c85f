#pragma once

#include "features/progression/advancement/KingdomAdvancementCardRewardPanel.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "rewards/items/RewardCounters.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"
#include "ui/panels/PanelPresenter.hpp"
#include "ui/scenarios/ICustomScenario.hpp"

#include <functional>
#include <optional>

namespace Features::Progression {

class KingdomAdvancementCardRewardPanelPresenter final
    : public Ui::PanelPresenter<KingdomAdvancementCardRewardPanel>,
      public Ui::ICustomScenario {
public:
    using PanelPresenter::Construct;
    // Before the panel is opened.
    void Construct(KingdomAdvancementCardData cardData, std::optional<engine::Vector3> crownFrom,
                   std::function<engine::Task<>()> payBonus);
    engine::Task<> Initialize() override;
    engine::Task<> Play(engine::CancellationToken token) override;

private:
    // The coins leave with the tap and count when they land.
    engine::Task<> CollectBonus();

    KingdomAdvancementCardData _cardData;
    std::optional<engine::Vector3> _crownFrom;
    std::function<engine::Task<>()> _payBonus;
    engine::Inject<Rewards::RewardCounters> _counters;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardTypeExtensions;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
};

}
