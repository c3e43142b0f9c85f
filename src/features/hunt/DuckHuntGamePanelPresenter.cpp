#include "features/hunt/DuckHuntGamePanelPresenter.hpp"

#include "features/boosters/GoldenMadnessGameModeMultiplierView.hpp"
#include "ui/hud/MultiplierFromDeckLevelAnimationMonoComponent.hpp"

namespace Features::Hunt {

using namespace engine;

namespace {

// The heap of coins grows with the hits.
constexpr std::array<float, shotsOfAHunt + 1> hoardScales{0, 0.7f, 0.8f, 0.9f, 1};

}

Task<> DuckHuntGamePanelPresenter::Initialize() {
    auto* opponents = _fakePlayersService.Find();
    if (const auto opponent = opponents ? opponents->GetRandomFakeEnemy() : std::nullopt)
        Panel()->Opponent->Init(*opponent);
    Panel()->Reward->SetMoney(0);
    for (const auto& badge : Panel()->DeckMultipliers) {
        badge->SetActive(_runtimeService->Bet > 1);
        badge->GetInChildren<Text>()->SetText("x" + std::to_string(_runtimeService->Bet));
    }
    return {};
}

void DuckHuntGamePanelPresenter::ShowHit(Ref<Transform> duck, std::int64_t money) {
    _flyingEffectsService->PlayLinearFlyingElements(duck, Panel()->Slots->NextPlace().GetTransform(),
                                                    _config->CoinIcon, Panel()->DestroyToken(), 1);
    Panel()->Lamps->Hit();
    Panel()->Slots->Hit();
    const std::int64_t sum = _runtimeService->Reward();
    Panel()->Reward->ChangeRewardTextAnimated(sum - money, sum);
}

void DuckHuntGamePanelPresenter::ShowMiss() {
    Panel()->Lamps->Miss();
    Panel()->Slots->Miss();
}

Task<> DuckHuntGamePanelPresenter::ShowResult(CancellationToken token) {
    const int hits = _runtimeService->HitsCount();
    Panel()->Hoard->SetLocalScale(Vector3::All(hoardScales.at(std::size_t(hits))));
    Panel()->Result->SetMoney(_runtimeService->Reward());
    const Task<> entry = Panel()->Animation->PlayToEnd(Panel()->ResultClip, token);
    if (hits == _runtimeService->MaxAttempts()) {
        Panel()->PerfectText->Holder().SetActive(true);
        Panel()->PerfectText->Play();
    }
    co_await entry;
    Panel()->Lamps->PlayResultDuckAnimation();
}

Task<> DuckHuntGamePanelPresenter::CountCoins(DuckHuntCoins coins, CancellationToken token) {
    const Ref<DuckHuntPartyGamePanel> panel = Panel();
    if (_runtimeService->Bet > 1)
        co_await panel->ResolveMonoComponent<Ui::MultiplierFromDeckLevelAnimationMonoComponent>()
            ->Jump()
            .Under(token);
    co_await CountResult(_runtimeService->Reward(), coins.WithBet).Under(token);
    if (coins.Paid == coins.WithBet)
        co_return;
    co_await panel->ResolveMonoComponent<Boosters::GoldenMadnessGameModeMultiplierView>()
        ->PlayAnimation()
        .Under(token);
    co_await CountResult(coins.WithBet, coins.Paid).Under(token);
}

Task<> DuckHuntGamePanelPresenter::CountResult(std::int64_t from, std::int64_t to) {
    if (from != to)
        _soundsService->PlayAudio(Presentation::SoundsGroupName::MainGameplay,
                                  Presentation::AudioClipName::MainGamePlayMoveCollectCoins,
                                  Presentation::SoundType::Sound);
    return Panel()->Result->ChangeRewardTextAnimated(from, to);
}

}
