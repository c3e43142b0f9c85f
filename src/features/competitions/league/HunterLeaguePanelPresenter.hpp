#pragma once

#include "features/competitions/league/HunterLeaguePanel.hpp"
#include "features/competitions/league/HunterLeagueService.hpp"
#include "features/competitions/panel/CompetitionGiveout.hpp"
#include "foundation/values/DateTimeCounter.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "ui/panels/PanelPresenter.hpp"
#include "ui/scenarios/ICustomScenario.hpp"

namespace Features::Competitions {

class HunterLeaguePanelPresenter final : public Ui::PanelPresenter<HunterLeaguePanel>,
                                         public Ui::ICustomScenario {
public:
    engine::Task<> Initialize() override;
    // What was won is given out as soon as the player leaves, and covers the panel.
    engine::Task<> Play(engine::CancellationToken token) override;
    // If somebody else has closed it, that waits until the table is quiet.
    engine::Task<> OnClosed() override;

private:
    void ShowQuest(std::size_t slot);
    void UpdateShop();
    void AddOffer(std::size_t slot);
    void CountPoints();
    engine::Task<> Claim(std::size_t slot);
    void Buy(std::size_t slot, HunterLeagueRuntimeShopData& offer);

    std::int64_t _shownPoints = 0;
    // Each has a button of its own, so that a second quick tap on one doesn't buy the next.
    std::array<engine::Ref<HunterLeagueShopItemView>, 2> _offers;
    engine::Inject<HunterLeagueService> _league;
    engine::Inject<Progression::IQuestService> _questService;
    engine::Inject<Foundation::DateTimeCounter> _dateTimeCounter;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<CompetitionGiveout> _giveout;
};

}
