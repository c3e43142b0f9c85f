#include "features/raids/gates/GatesRobberyGamePanel.hpp"

#include "engine/ui/Fades.hpp"
#include "foundation/text/PlayerNameConverter.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "ui/extensions/TweenExtensions.hpp"

namespace Features::Raids {

using namespace engine;
using Foundation::PlayerNameConverter;
using Foundation::TextToLettersConverter;

void GatesRobberyGamePanel::SetupEnemyPanel(const FakePlayer& fakePlayer, std::int64_t maxMoney) {
    FakePlayer shown = fakePlayer;
    shown.Name = PlayerNameConverter::FormatName(fakePlayer.Name, 10);
    _enemy->Init(&shown);
    _enemyMoney->SetText(TextToLettersConverter::FormatWithSpace(maxMoney));
    SetMoneyText(0);
    _result->Holder().SetActive(false);
}

void GatesRobberyGamePanel::SetMoneyText(std::int64_t money) {
    _counterText->SetText(TextToLettersConverter::FormatWithSpace(money));
}

Task<> GatesRobberyGamePanel::AddMoney(std::int64_t money) {
    const std::int64_t from = std::exchange(_money, _money + money);
    Tweens::Kill("GatesRobberyCounter");
    Ui::TweenExtensions::DoPumpWithReset(_counterText->GetTransform(), 1.2f, 0.3f, DestroyToken());
    return CountTo(from, _money, 0.4, [this](std::int64_t value) { SetMoneyText(value); })
        .SetId("GatesRobberyCounter")
        .LinkTo(*this)
        .Wait();
}

Task<> GatesRobberyGamePanel::ShowResult(const FakePlayer& fakePlayer, bool isPerfect) {
    _enemyNameText->SetText("you steal from <color=#FCEF57>" +
                            PlayerNameConverter::FormatName(fakePlayer.Name, 10) + "</color>");
    _perfectText->SetActive(isPerfect);
    _confetti->SetActive(isPerfect); // and not for the dragon
    _result->Holder().SetActive(true);
    _result->Alpha = 0;
    FadeTo(*_play, 0, 0.3);
    FadeTo(*_result, 1, 0.3);
    return ScaleTo(*_resultRoot, 1, 0.5).SetFrom(Vector3::All(0.6f)).SetEase(Ease::OutBack).Wait();
}

}
