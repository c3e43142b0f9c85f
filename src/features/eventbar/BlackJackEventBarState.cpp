#include "features/eventbar/BlackJackEventBarState.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "features/blackjack/ICardViewService.hpp"
#include "features/blackjack/IResourceViewForEffectsComponent.hpp"
#include "features/blackjack/states/BlackJackResultState.hpp"
#include "features/blackjack/views/cards/CardViewMonoComponent.hpp"
#include "foundation/tasks/PendingTaskTracker.hpp"
#include "logging/Log.hpp"
#include "tools/api/SimulationGameEventData.hpp"

namespace Features::EventBar {

using namespace engine;
using namespace BlackJack;

namespace {

constexpr double secondsBeforeFlight = 0.35, flightSeconds = 0.65;
constexpr float barSeconds = 0.4f;

}

Task<> BlackJackEventBarState::Enter(CancellationToken token) {
    const EventBarCardsCounter::Cards hearts = TakeHearts();
    _eventBarRuntimeService->SetHasHearts(!hearts.empty());
    if (!hearts.empty())
        CountPoints(hearts);
    EnterNext<BlackJackResultState>(token);
    return {};
}

EventBarCardsCounter::Cards BlackJackEventBarState::TakeHearts() const {
    EventBarCardsCounter::Cards hearts = _cardsCounter->Take();
    const auto hand = Table<ICardViewService>().GetCardViews();
    std::erase_if(hearts, [&hand](const auto& card) { return std::ranges::find(hand, card) == hand.end(); });
    return hearts;
}

void BlackJackEventBarState::CountPoints(const EventBarCardsCounter::Cards& hearts) {
    const int count = int(hearts.size());
    const int plain = _eventBarService->ResolveHearthPointsCountToAdd(count);
    const std::int64_t points = plain * Table<HandPayment>().Prize().Bet;
    Log::EventBar::Debug("{0} heart cards bring {1} points", count, points);
    const auto entry = std::make_shared<Tools::SimulationGameEventData>();
    entry->Description = "Game Event Points";
    entry->Count = plain;
    _gameSimulator->AddEventPoints(entry, int(points));
    if (IsSimulation())
        return; // which keeps account of them itself
    _eventBarService->SetUIUpdateDuration(barSeconds);
    _eventBarService->AddHeartPoints(int(points));
    _eventBarRuntimeService->Awaiter().Add(Tolerate(Fly(hearts, points)));
}

Task<> BlackJackEventBarState::Fly(EventBarCardsCounter::Cards hearts, std::int64_t points) {
    const auto life = CancellationSource::Linked({MachineToken(), _run->ContentAliveToken()});
    const CancellationToken token = life.Token();
    co_await engine::Pause(secondsBeforeFlight, token);
    const auto bar = Table<IBlackJackRuntimeService>().EventBar();
    const auto effect = _flyingEffectsService->EventCardEffect();
    if (!bar || !effect)
        co_return; // the run has ended meanwhile
    const Ref<IResourceViewForEffectsComponent> landing =
        bar->ResolveMonoComponent<IResourceViewForEffectsComponent>();
    const Vector3 target = landing->Target().GetTransform().Position();
    const float seconds = float(flightSeconds / Pace::Current().Speed());
    const auto isFirst = std::make_shared<bool>(true);
    std::vector<Task<>> flights;
    for (const auto& card : hearts) {
        if (!card)
            continue;
        card->ResolveMonoComponent<CardViewMonoComponent>()->DisableCardIcon();
        flights.push_back(effect->PlayMoveToPanel(
            card->GetTransform().Position(), target, seconds,
            [landing, isFirst, target, points, texts = &*_disappearingTextService] {
                if (landing)
                    landing->Play();
                if (std::exchange(*isFirst, false))
                    texts->ShowWhiteInfoMessage(std::to_string(points), target, 1);
            },
            token));
    }
    co_await WhenAll(std::move(flights));
}

}
