#include "features/globalevents/GlobalEventsGameContentEntitiesActivator.hpp"

#include "engine/tasks/Together.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "foundation/tasks/EndsWithin.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "logging/Log.hpp"

#include <algorithm>

namespace Features::GlobalEvents {

using namespace engine;
using Foundation::CurrentTime;
using Foundation::EndsWithin;

namespace {

constexpr double longestWarmup = 20; // seconds
constexpr double longestWaitForStart = 10;
constexpr double secondsBetweenLooks = 0.5;

bool HasBegun(const GameContentEntity& entity) {
    return entity.ContentData().StartDate <= CurrentTime::Now();
}

void TellBroken(const EventCalendarData& run, std::string_view error) {
    Log::GlobalEvent::Error("Event is broken {} {}\n{}", NameOf(run.GameContentType), GenerateId(run), error);
}

}

void GlobalEventsGameContentEntitiesActivator::Initialize() {
    Cleanup();
    _cts = {};
    _subscriptions +=
        _biomeService->CurrentBiomeConfig().OnValueChanged([this](const auto&) { WarmupExistEvents(); });
    WatchClock(_cts.Token());
}

void GlobalEventsGameContentEntitiesActivator::Cleanup() {
    _cts.Cancel();
    _subscriptions.Clear();
    _waiting.clear();
    _open.clear();
}

Task<> GlobalEventsGameContentEntitiesActivator::Add(Entity entity) {
    const EventCalendarData& run = entity->ContentData();
    const auto* localEvents = _localGameContentEventsService.Find();
    if (localEvents && localEvents->IsEventNeedToSkip(GenerateId(run))) {
        Log::GlobalEvent::Debug("Event {} is need to skip", GenerateId(run));
        return _globalEventsGameContentService->Deactivate(Ref(*entity));
    }
    if (HasBegun(*entity))
        return Define(std::move(entity));
    Log::GlobalEvent::Debug("Setup timer to activate {}", run.GameContentID);
    _waiting.push_back(std::move(entity));
    return {};
}

bool GlobalEventsGameContentEntitiesActivator::CanWarmUp(const GameContentEntity& entity,
                                                         int locationNumber) const {
    if (entity._warmupWasStarted || entity._isEnding)
        return false;
    const DefinitionData& definition = entity.LocalWarmupEntity().DefinitionData();
    const ContentType kind = entity.ContentData().GameContentType;
    return definition.WarmupLocationNumber <= locationNumber &&
           (definition.StartLocationNumber <= locationNumber || IsOnlyOne(kind)) &&
           !_globalEventsGameContentService->IsTaken(kind);
}

// Ahead of its kingdom, a run is readied only when it keeps out no other that can start before.
bool GlobalEventsGameContentEntitiesActivator::IsOnlyOne(ContentType kind) const {
    const auto isOfKind = [kind](const Entity& entity) {
        return entity->ContentData().GameContentType == kind;
    };
    return std::ranges::count_if(_open, isOfKind) + std::ranges::count_if(_waiting, isOfKind) == 1;
}

void GlobalEventsGameContentEntitiesActivator::TellKeptOut(const GameContentEntity& entity) const {
    const EventCalendarData& run = entity.ContentData();
    if (run.GameContentType == ContentType::RewardPack) // each ends as soon as it has given its gift
        return;
    if (entity._warmupWasStarted || entity._isEnding ||
        entity.LocalWarmupEntity().DefinitionData().StartLocationNumber >
            _biomeService->GetCurrentKingdomLevel())
        return;
    for (const Entity& other : _open)
        if (other->_warmupWasStarted && !other->_isEnding && other->ContentData().EndDate >= run.EndDate &&
            other->ContentData().GameContentType == run.GameContentType)
            Log::GlobalEvent::Warn("{} is left out unless {} ends early: of each kind one is on at a time",
                                   run.GameContentID, other->ContentData().GameContentID);
}

Task<> GlobalEventsGameContentEntitiesActivator::Define(Entity entity) {
    try {
        entity->_isDefined = co_await entity->LocalWarmupEntity().LoadDefinition(entity->ContentAliveToken());
    } catch (const std::exception& error) {
        TellBroken(entity->ContentData(), error.what());
    }
    if (entity->_isDefined) {
        _open.push_back(entity);
        TellKeptOut(*entity);
        co_return;
    }
    Log::GlobalEvent::Error("No table defines \"{}\", which the calendar has for {}",
                            entity->ContentData().GameContentID,
                            NameOf(entity->ContentData().GameContentType));
    co_await _globalEventsGameContentService->Deactivate(Ref(*entity));
}

Task<> GlobalEventsGameContentEntitiesActivator::WarmupExistEvents() {
    return OnBiomeChangedTask(_biomeService->GetCurrentKingdomLevel());
}

Task<> GlobalEventsGameContentEntitiesActivator::OnBiomeChangedTask(int locationNumber) {
    const CancellationToken token = _cts.Token();
    const Foundation::SoloControl turn = co_await _passes->ScheduleSolo();
    token.ThrowIfCancelled();
    Log::GlobalEvent::Debug("Start Warmup events for {}", locationNumber);
    std::vector<Task<>> warmups;
    for (const Entity& entity : _open)
        if (CanWarmUp(*entity, locationNumber))
            warmups.push_back(WarmUp(entity));
    co_await WhenAll(std::move(warmups)).Under(token);
    // One after the other up to their saves, which are read together, and on in the same order.
    std::vector<Task<>> starts;
    for (const Entity& entity : InOrderOfStart())
        if (entity->_isWarm && !entity->_initializationWasStarted && !entity->_isEnding &&
            entity->LocalWarmupEntity().DefinitionData().StartLocationNumber <= locationNumber)
            starts.push_back(Start(entity));
    co_await WhenAll(std::move(starts)).Under(token);
    for (const Entity& entity : _open)
        TellKeptOut(*entity);
}

std::vector<GlobalEventsGameContentEntitiesActivator::Entity>
GlobalEventsGameContentEntitiesActivator::InOrderOfStart() const {
    std::vector<Entity> order = _open;
    std::ranges::stable_partition(order, [](const Entity& entity) {
        return GameContentKinds::StartOf(entity->ContentData().GameContentType) ==
               GameContentKinds::Start::BeforeOthers;
    });
    return order;
}

Task<> GlobalEventsGameContentEntitiesActivator::WarmUp(Entity entity) {
    try {
        const Task<> warmup = entity->Warmup();
        if (co_await EndsWithin(longestWarmup, warmup))
            warmup.Result();
        else
            TellBroken(entity->ContentData(), "its warm-up doesn't end");
    } catch (const Cancelled&) { // it has ended meanwhile
    } catch (const std::exception& error) {
        TellBroken(entity->ContentData(), error.what());
    }
    if (!entity->_isWarm)
        co_await _globalEventsGameContentService->Deactivate(Ref(*entity));
}

// A start that waits for the server takes as long as that does, but the others don't wait for it.
Task<> GlobalEventsGameContentEntitiesActivator::Start(Entity entity) {
    entity->_initializationWasStarted = true;
    if (!co_await EndsWithin(longestWaitForStart, Initialize(entity)))
        Log::GlobalEvent::Warn("{} takes long to start, the others go on",
                               entity->ContentData().GameContentID);
}

Task<> GlobalEventsGameContentEntitiesActivator::Initialize(Entity entity) {
    const EventCalendarData& run = entity->ContentData();
    try {
        _settlement->Remember(*entity);
        if (auto* owing = dynamic_cast<IOwingRun*>(entity.Get()))
            co_await owing->LoadRecord();
        co_await entity->ProcessInitializationLogic();
        if (entity->_isEnding)
            co_return; // it had nothing for the player
        entity->_isInitialized = true;
        _analyticService->StartEvent(run.GameContentID);
        co_return;
    } catch (const Cancelled&) { // it has ended meanwhile
    } catch (const std::exception& error) {
        TellBroken(run, error.what());
    }
    co_await _globalEventsGameContentService->Deactivate(Ref(*entity));
}

// A look at the clock every now and then, in place of timers, also finds what started or ended while the
// player's phone slept.
Task<> GlobalEventsGameContentEntitiesActivator::WatchClock(CancellationToken token) {
    Task<> opening;
    while (true) {
        co_await Seconds(secondsBetweenLooks, token);
        EndOver();
        if (opening.IsFinished())
            opening = OpenDue();
    }
}

void GlobalEventsGameContentEntitiesActivator::EndOver() {
    for (auto* entities : {&_waiting, &_open}) {
        std::erase_if(*entities, [](const Entity& entity) { return entity->_isEnding; });
        const auto over =
            std::ranges::stable_partition(*entities, [now = CurrentTime::Now()](const Entity& entity) {
                return entity->ContentData().EndDate >= now;
            });
        const std::vector<Entity> ending(over.begin(), over.end());
        entities->erase(over.begin(), over.end());
        for (const Entity& entity : ending)
            End(entity);
    }
}

// What a hand or the game that it has won brings in the last moment still counts.
Task<> GlobalEventsGameContentEntitiesActivator::End(Entity entity) {
    if (auto* table = entity->_isInitialized ? _table.Find() : nullptr)
        co_await table->WaitForHand(entity->ContentAliveToken());
    co_await _globalEventsGameContentService->Deactivate(Ref(*entity));
    if (!entity->_initializationWasStarted)
        co_return;
    _analyticService->EndEvent(entity->ContentData().GameContentID);
    if (auto* lostWallets = _lostWallets.Find())
        lostWallets->PaySoon();
}

Task<> GlobalEventsGameContentEntitiesActivator::OpenDue() {
    for (const Entity& entity : std::vector(_waiting))
        if (HasBegun(*entity) && std::erase(_waiting, entity) > 0)
            co_await Define(entity);
    const int locationNumber = _biomeService->GetCurrentKingdomLevel();
    if (std::ranges::any_of(_open, [&](const Entity& entity) { return CanWarmUp(*entity, locationNumber); }))
        co_await WarmupExistEvents();
}

}
