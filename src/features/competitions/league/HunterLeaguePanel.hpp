#pragma once

#include "features/competitions/league/HunterLeaguePurchaseView.hpp"
#include "features/competitions/league/HunterLeagueService.hpp"
#include "features/competitions/panel/CompetitionGiveout.hpp"
#include "features/progression/achievements/AchievementQuestRowMonoComponent.hpp"
#include "foundation/values/DateTimeCounter.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/IGlobalRewardsViewFactory.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Competitions {

// An offer of the league's stall.
class HunterLeagueShopItemView final : public engine::Component {
public:
    engine::Ref<engine::Button> ClaimButton;

    void Show(const HunterLeagueRuntimeShopData& offer, bool canBuy);

private:
    engine::Ref<engine::SceneObject> _rewardRoot;
    engine::Ref<engine::Text> _priceText;
    const HunterLeagueRuntimeShopData* _shown = nullptr;
    bool _canBuy = false;
    engine::Inject<Rewards::IGlobalRewardsViewFactory> _rewardsViewFactory;

    BOOST_DESCRIBE_CLASS(HunterLeagueShopItemView, (), (ClaimButton), (), (_rewardRoot, _priceText))
};

// Quests bring points, and the stall takes them.
class HunterLeaguePanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Text> Points;
    engine::Ref<engine::Transform> PointsTarget; // where claimed points fly to
    std::vector<engine::Ref<Progression::AchievementQuestRowMonoComponent>> Quests;
    std::vector<engine::Ref<HunterLeagueShopItemView>> Offers;
    engine::Ref<HunterLeaguePurchaseView> Purchase;

private:
    BOOST_DESCRIBE_CLASS(HunterLeaguePanel, (), (Points, PointsTarget, Quests, Offers, Purchase), (), ())
};

class HunterLeaguePanelPresenter final : public Ui::PanelPresenter<HunterLeaguePanel> {
public:
    engine::Task<> Initialize() override;
    // What was won is given out when the table is quiet.
    engine::Task<> OnClosed() override;

private:
    void ShowQuest(std::size_t slot);
    void UpdateShop();
    void CountPoints();
    engine::Task<> Claim(std::size_t slot);
    void Buy(std::size_t slot);

    std::int64_t _shownPoints = 0;
    engine::Inject<HunterLeagueService> _league;
    engine::Inject<Progression::IQuestService> _questService;
    engine::Inject<Foundation::DateTimeCounter> _dateTimeCounter;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<CompetitionGiveout> _giveout;
};

}
