#pragma once

#include "features/globalevents/IGlobalEventsRewardsService.hpp"
#include "features/progression/achievements/AchievementsPanel.hpp"
#include "features/progression/achievements/AchievementsService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/PanelPresenter.hpp"
#include "ui/scenarios/ICustomScenario.hpp"

namespace Features::Progression {

class AchievementPanelPresenter final : public Ui::PanelPresenter<AchievementsPanel>,
                                        public Ui::ICustomScenario {
public:
    engine::Task<> Initialize() override;
    // What was claimed is given out as soon as the player leaves, and covers the panel.
    engine::Task<> Play(engine::CancellationToken token) override;
    // If somebody else has closed it, that waits until the table is quiet.
    engine::Task<> OnClosed() override;

private:
    void UpdatePanelView();
    void UpdateDays();
    void OpenDay(int day);
    // The first with something to claim, or the current one.
    int DayToOpen() const;

    void Claim(AchievementQuestRowMonoComponent& row, SharedQuest quest);
    engine::Task<> ShowClaim(engine::Ref<AchievementQuestRowMonoComponent> row, SharedQuest quest,
                             std::vector<SharedProgressReward> reached);
    engine::Task<> ShowMedals(engine::Ref<AchievementQuestRowMonoComponent> row, SharedQuest quest);
    void PlaySound(Presentation::SoundsGroupName group, Presentation::AudioClipName clip) {
        _soundsService->PlayAudio(group, clip, Presentation::SoundType::Sound);
    }

    // Also for when the run is over.
    std::function<engine::Task<>()> Giveout() const;

    int _openedDay = 0; // none yet
    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<AchievementsService> _achievementsService;
    engine::Inject<AchievementsRuntimeService> _runtimeService;
    engine::Inject<AchievementsNakamaSaveLoadService> _saveLoadService;
    engine::Inject<Foundation::DateTimeCounter> _countdown;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<GlobalEvents::IGlobalEventsRewardsService> _globalEventsRewardsService;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
