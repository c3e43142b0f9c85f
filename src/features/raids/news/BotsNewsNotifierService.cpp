#include "features/raids/news/BotsNewsNotifierService.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "engine/ui/Fades.hpp"
#include "features/blackjack/panel/BlackJackMenuButtonViewMonoComponent.hpp"
#include "ui/extensions/TweenExtensions.hpp"
#include "ui/hud/CommonPanelPresenter.hpp"
#include "ui/hud/CrownsCounterMonoComponent.hpp"

namespace Features::Raids {

using namespace engine;
using Global::PanelName;
using Presentation::AudioClipName;

namespace {

const std::map<BotsAttackType, AudioClipName> sounds{
    {BotsAttackType::Robbery, AudioClipName::BotsAttackAlertRobbery},
    {BotsAttackType::Attack, AudioClipName::BotsAttackAlertAttack},
    {BotsAttackType::Shield, AudioClipName::BotsAttackAlertShield},
};

}

void BotsNewsNotifierService::SetCountNewNotifies(int count) {
    _countNewNotifies = count;
    if (const auto bar = _panelService->GetOpenedPanel<Ui::CommonPanel>())
        if (const auto menu =
                bar->MenuButton->ResolveMonoComponent<BlackJack::BlackJackMenuButtonViewMonoComponent>())
            menu->SetCountNotify();
}

void BotsNewsNotifierService::ShowLosses(BotsAttackType attackType) {
    const auto bar = _panelService->GetOpenedPanel<Ui::CommonPanel>();
    if (!bar)
        return;
    if (attackType == BotsAttackType::Shield)
        _panelService->GetPanelPresenter<Ui::CommonPanelPresenter>(PanelName::CommonPanel)
            .ForceUpdateShieldsView();
    if (attackType == BotsAttackType::Attack)
        if (const auto crowns = bar->LevelView->ResolveMonoComponent<Ui::CrownsCounterMonoComponent>()) {
            crowns->UpdateView();
            crowns->UpdateProgress();
        }
}

Task<> BotsNewsNotifierService::AddNews(BotsNewsData newsData) {
    ShowLosses(newsData.AttackType);
    if (!_panelService->IsOpen(PanelName::BlackjackGamePanel))
        return {}; // the player has left the table while the server answered
    SceneObject& root = _uiFactory->GetRootFor(Global::PanelLocation::Effects);
    SceneObject& shadow = _config->ShadowRoot.Instantiate(root);
    auto& view =
        _config->NotificationTemplates.at(newsData.AttackType).Instantiate<BotsNewsNotifierView>(root);
    view.Initialize(newsData);
    _soundsService->PlayAudio(Presentation::SoundsGroupName::BotsAttack, sounds.at(newsData.AttackType),
                              Presentation::SoundType::Sound);
    return PlayAnimation(view, shadow);
}

Task<> BotsNewsNotifierService::PlayAnimation(Ref<BotsNewsNotifierView> view, Ref<SceneObject> shadow) {
    const AtEnd destroy([view, shadow] {
        if (view)
            view->Holder().Destroy();
        if (shadow)
            shadow->Destroy();
    });
    _hold = {};
    const CancellationToken hold = _hold.Token();
    ShakeCamEffectWithDelay(0.2, view->DestroyToken());
    auto& darkness = *shadow->Get<CanvasGroup>();
    darkness.Alpha = 0;
    FadeTo(darkness, 0.5f, 0.2).SetId("BotsNewsShadow");
    co_await view->Show();
    co_await WasCancelled(Pause(2, hold));
    if (!view || !shadow)
        co_return;
    FadeTo(darkness, 0, 0.2).SetEase(Ease::InOutSine).SetId("BotsNewsShadowHide");
    co_await view->Hide();
}

Task<> BotsNewsNotifierService::ShakeCamEffectWithDelay(double seconds, CancellationToken token) {
    co_await Pause(seconds, token);
    _cameraService->ResetPosition();
    Ui::TweenExtensions::DoShakeX(_cameraService->MainCamera()->GetTransform(), 0.9f, 0.22f, 25);
}

}
