#include "features/progression/achievements/AchievementsGameContentEntity.hpp"

#include "features/progression/achievements/AchievementsService.hpp"
#include "logging/Log.hpp"

namespace Features::Progression {

using namespace engine;
using Global::PanelName;

void AchievementsGameContentEntity::InstallContainer(Scope& container) {
    container.Bind<AchievementsNakamaSaveLoadService>();
    container.Bind<AchievementsRuntimeService, IAchievementsRuntimeService>(ContentData());
    container.Bind<AchievementsService, IAchievementsService>();
}

Task<> AchievementsGameContentEntity::LoadRecord() {
    return AddSave<AchievementsNakamaSaveLoadService, AchievementsRuntimeService>();
}

Task<> AchievementsGameContentEntity::PayRest() { return Container().Get<AchievementsService>().ClaimAll(); }

Task<> AchievementsGameContentEntity::ProcessInitializationLogic() {
    auto& achievements = Container().Get<AchievementsService>();
    achievements.Construct(LocalWarmupEntity().ProgressData, LocalWarmupEntity().Quests);
    co_await achievements.Initialize(achievements.DayNow()).Under(ContentAliveToken());
    if (achievements.AllQuestsAndProgressDone()) {
        Log::Achievements::Debug("Achievements already finished");
        Deactivate();
        co_return;
    }
    Container().Get<Tools::IGameSimulator>().SetupAchievementsService(achievements);
    AddButton();
}

void AchievementsGameContentEntity::AddButton() {
    auto& panels = Container().Get<Ui::ISinglePanelScenarioService>();
    auto& runtime = Container().Get<AchievementsRuntimeService>();
    GameContentEntity::AddButton(
        {.Template = TemplateHandle("progression/achievements/AchievementsButton"),
         .Tapped = [&panels] { panels.OpenPanel(PanelName::AchievementPanel); },
         .Spawned = [&runtime](Foundation::Actor& button) { runtime.Button() = button; }});
    _changes += runtime.Changed.Subscribe([this] { MarkButton(); });
    MarkButton();
}

void AchievementsGameContentEntity::MarkButton() {
    const int count = Container().Get<AchievementsService>().CountClaimable();
    const bool isNew =
        !Container().Get<AchievementsRuntimeService>().Data.GameContentEntityNotifyData.FirstTimeOpenedWindow;
    Mark(count > 0 ? std::to_string(count) : isNew ? "!" : "");
}

}
