#pragma once

#include "backend/GlobalTimeService.hpp"
#include "features/progression/IRewardCalendarService.hpp"
#include "features/progression/calendar/RewardCalendarPanel.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/PanelPresenter.hpp"
#include "ui/scenarios/ICustomScenario.hpp"

namespace Features::Progression {

// The tap that closes the panel claims what is due and shows it. It is claimed in any case when the panel
// goes, however that comes.
class RewardCalendarPanelPresenter final : public Ui::PanelPresenter<RewardCalendarPanel>,
                                           public Ui::ICustomScenario {
public:
    engine::Task<> Initialize() override;
    engine::Task<> Play(engine::CancellationToken token) override;
    engine::Task<> OnClosed() override;

private:
    void PumpCalendar();
    engine::Task<> ShowClaim(engine::CancellationToken token);
    engine::Task<> ShowDay(engine::CancellationToken token);
    engine::Task<> ShowReachedGift(engine::CancellationToken token);
    // What is due, once for each panel.
    engine::Task<> Claim();
    // That of the month.
    engine::Task<> OpenGift();
    // Once too, whoever has closed the panel.
    engine::Task<> GiveOut();
    Rewards::RewardsPanelPresenter& Window() const;
    void PlaySound(Presentation::AudioClipName clip) {
        _soundsService->PlayAudio(Presentation::SoundsGroupName::DailyCalendar, clip,
                                  Presentation::SoundType::Sound);
    }

    std::optional<engine::Task<>> _claim;
    std::string _gift; // the claim of the month's one, when it was due
    bool _isGivenOut = false;
    bool _otherRewardsWait = false; // which no window has shown yet
    engine::Inject<IRewardCalendarService> _rewardCalendarService;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<BackEnd::IGlobalTimeService> _globalTimeService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
