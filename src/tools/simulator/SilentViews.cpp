#include "tools/simulator/SilentViews.hpp"

#include "features/blackjack/IBlackJackDoubleRewardAnimations.hpp"
#include "features/blackjack/IBlackJackScreen.hpp"
#include "features/blackjack/IBlackJackTable.hpp"
#include "features/blackjack/ICardLayoutService.hpp"
#include "features/blackjack/ICardViewService.hpp"

namespace Tools {

using namespace engine;
using namespace Features::BlackJack;
using Foundation::Actor;

namespace {

class SilentCards final : public Object, public ICardViewService, public ICardLayoutService {
public:
    Ref<Actor> SpawnCard(const CardData&) override { return nullptr; }
    void Reset() override {}
    void ReturnViewsToPool() override {}
    Task<> FadeAllCards(CancellationToken) override { return {}; }
    std::vector<Ref<Actor>> GetCardViews() const override { return {}; }
    Task<> MoveCardsToFold(Vector3, CompletionSource<>, CancellationToken) override { return {}; }
    Task<> TremblingCards(CancellationToken) override { return {}; }

    void AddCard(Actor&) override {}
    Task<> UpdateLayoutStaticPositions(Ref<Actor>, CancellationToken) override { return {}; }
    void UpdateLayoutStaticPositionsForce() override {}
};

class SilentScreen final : public Object, public IBlackJackScreen {
public:
    void Initialize() override {}
    Task<> WarmUp(CancellationToken) override { return {}; }
    void EnableScene() override {}
    void DisableScene() override {}
    Task<> OpenPanels() override { return {}; }
    void ClosePanel() override {}
    void FadePanels() override {}
    void UpdateShieldsView() override {}
    void SetCountersInput(bool) override {}
    void MoveToBuildMeta() override {}
    bool TryOpenGameMode(Features::GlobalEvents::ContentType) override { return false; }
};

class SilentTable final : public Object, public IBlackJackTable {
public:
    void SetDeckRootSpawnPos() override {}
    void SetDeckRootDefaultPos() override {}
    void PumpDeck(int) override {}
    void SetTapsEnabled(bool) override {}
    Event<>& NextDeckPointerDown() override { return _nextDeckPointerDown; }
    void ShowNextDeck(std::int64_t, SpriteHandle, Color, bool) override {}
    void SetCardRootPositionForAnimation() override {}
    void SetCardRootDefaultPosition() override {}
    Task<> TremblingScore() override { return {}; }
    void HideScoreText() override {}
    void HideScoreTextForce() override {}
    Task<> RewardTextPumpAnimation(CancellationToken) override { return {}; }
    void ResetRewardViews() override {}

private:
    Event<> _nextDeckPointerDown;
};

template <class Animations>
class SilentPair : public Object, public Animations {
public:
    Task<> PlayDoubleCardsEvent(CancellationToken) override { return {}; }
    Task<> FadeBlackJackPanel(bool, CancellationToken) override { return {}; }
};

class SilentEnergyPair final : public SilentPair<IBlackJackDoubleEnergyAnimations> {
public:
    Task<> RewardAnimation(CancellationToken, CompletionSource<>) override { return {}; }
};

class SilentShieldPair final : public SilentPair<IBlackJackDoubleShieldAnimations> {
public:
    Task<> RewardAnimation(std::int64_t, bool, CancellationToken, CompletionSource<>,
                           CompletionSource<>) override {
        return {};
    }
    Task<> PlayEnergyBonusAnimation(std::int64_t, CancellationToken) override { return {}; }
};

}

void InstallSilentViews(Scope& scope) {
    scope.Bind<SilentCards, ICardViewService, ICardLayoutService>();
    scope.Bind<SilentScreen, IBlackJackScreen>();
    scope.Bind<SilentTable, IBlackJackTable>();
    scope.Bind<SilentEnergyPair, IBlackJackDoubleEnergyAnimations>();
    scope.Bind<SilentShieldPair, IBlackJackDoubleShieldAnimations>();
}

}
