#include "features/autobattle/panels/AutoBattleFortunePanelPresenter.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/ui/Fades.hpp"
#include "foundation/math/RandomExtensions.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

namespace Features::AutoBattle {

using namespace engine;
using namespace Presentation;
using Foundation::TextToLettersConverter;

void AutoBattleFortunePanelPresenter::PlaySound(AudioClipName clip) const {
    _soundsService->PlayAudio(SoundsGroupName::AutoBattle, clip, SoundType::Sound);
}

Task<> AutoBattleFortunePanelPresenter::Initialize() {
    PlaySound(AudioClipName::AutoBattleWheelFigureSpawnMoney);
    const auto& texts = Panel()->MultiplierTexts;
    for (std::size_t slot = 0; slot < texts.size(); ++slot)
        texts[slot]->SetText("x" + std::to_string(_config->Multipliers.at(slot)));
    PunchRotation(Panel()->Promise->GetTransform(), {0, 0, -3}, 0.5, 3).SetLoops(-1);
    // It drops in and swings half a slice.
    RectTransform& wheel = *Panel()->WheelRoot;
    MoveAnchoredYTo(wheel, wheel.AnchoredPosition().y, 0.45).SetFrom(1500).SetEase(Ease::OutBack, 0.9f);
    PunchRotation(*Panel()->Wheel, {0, 0, 30}, 1.1, 3, 0.6f);
    return {};
}

Task<> AutoBattleFortunePanelPresenter::Play(AutoBattleWheelResult result, CancellationToken token) {
    const auto show = [view = Panel()->Reward](std::int64_t value) {
        view->Text()->SetText(TextToLettersConverter::FormatWithSpace(value));
    };
    Panel()->Reward->InitializeWithIcon(result.Reward);
    show(result.LevelSum);
    co_await Panel()->StartButton->WaitForClick(token);
    co_await Spin(result.Slot, token);
    co_await ShowMultiplier(result.Multiplier, token);
    PlaySound(AudioClipName::AutoBattleWheelFigureMoneyCollect);
    Panel()->Coins->Play();
    PunchScale(Panel()->Reward->GetTransform(), Vector3::All(0.2f), 0.5, 4);
    co_await CountTo(result.LevelSum, result.Reward->Value(), 0.9, show).LinkTo(*Panel()).Wait(token);
    co_await Pause(0.5, token);
}

Task<> AutoBattleFortunePanelPresenter::Spin(int slot, CancellationToken token) {
    PlaySound(AudioClipName::AutoBattleWheelFigureSpinActivate);
    Panel()->StartButton->SetInteractable(false);
    FadeTo(*Panel()->Promise, 0, 0.1);
    ScaleTo(*Panel()->WheelRoot, 1.1f, 0.5).SetEase(Ease::OutBack);
    const float slice = 360.f / float(_config->Multipliers.size());
    const float margin = (slice - 10) / 2; // never on a line
    const float angle = slice * float(slot) + Foundation::RandomExtensions::GetRandom(-margin, margin);
    co_await RotateLocalTo(*Panel()->Wheel, {0, 0, angle - 360.f * float(_config->CountRotations)},
                           _config->DecelerationTime)
        .SetEase(Ease::OutCubic)
        .Wait(token);
}

Task<> AutoBattleFortunePanelPresenter::ShowMultiplier(int multiplier, CancellationToken token) {
    PlaySound(AudioClipName::AutoBattleWheelFigureSpinWin);
    for (const auto& light : Panel()->WinLights)
        FadeTo(*light, 1, 0.2);
    Panel()->StartButton->Holder().SetActive(false);
    Text& won = *Panel()->WonText;
    won.SetText("x" + std::to_string(multiplier));
    won.Holder().SetActive(true);
    co_await ScaleTo(won.GetTransform(), 1, 0.35)
        .SetFrom(Vector3::All(0.3f))
        .SetEase(Ease::OutBack)
        .Wait(token);
    co_await Pause(0.25, token);
    MoveTo(won.GetTransform(), Panel()->Reward->GetTransform().Position(), 0.3).SetEase(Ease::InCubic);
    co_await ScaleTo(won.GetTransform(), 0.4f, 0.3).SetEase(Ease::InCubic).Wait(token);
    won.Holder().SetActive(false);
}

}
