#include "features/chests/ChestGiver.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "engine/tasks/Pace.hpp"
#include "features/boosters/IBoosterService.hpp"
#include "features/chests/ChestView.hpp"
#include "features/collections/IChestCardsRoll.hpp"
#include "features/collections/ICollectableRuntimeDataService.hpp"
#include "logging/Log.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

#include <algorithm>

namespace Features::Collections {

using namespace engine;
using namespace Rewards;
using Global::PanelName;
using Progression::QuestType;

namespace {

constexpr double longestWaitForAlbum = 10; // seconds

}

Task<> ChestGiver::OpenChests(RewardsGroup chests) {
    co_await WaitForAlbum();
    _chestRewards.assign(chests.begin(), chests.end());
    try {
        co_await ShowChests();
    } catch (const std::exception& error) {
        _container->Token().ThrowIfCancelled();
        Log::Rewards::Error("{} chests are given unseen: {}", _chestRewards.size(), error.what());
    }
    while (!_chestRewards.empty()) {
        TakeCards(_chestRewards.front());
        _chestRewards.pop_front();
    }
    if (const auto collection = Collection())
        collection->Container().Get<ICollectableRuntimeDataService>().UpdateCounters().Raise();
    co_await _panelService->HidePanelWithAnimation(PanelName::ChestGiverPanel);
}

// At the turn of the month one album has ended, and the next one is only a moment away.
Task<> ChestGiver::WaitForAlbum() {
    const FrameLoop& loop = FrameLoop::Current();
    const double latest = loop.Time() + longestWaitForAlbum;
    const auto isComing = [this] {
        return _globalEventsGameContentService->IsComing(GlobalEvents::ContentType::Collectable);
    };
    if (!Collection() && isComing())
        co_await Until([&] { return Collection() || !isComing() || loop.Time() > latest; },
                       _container->Token());
}

Task<> ChestGiver::ShowChests() {
    const auto presenter =
        co_await _panelService->OpenPanelWithPresenter<ChestGiverPanelPresenter>(PanelName::ChestGiverPanel);
    const Ref<ChestGiverPanel> panel = presenter->Panel();
    std::vector<MainRewardType> kinds;
    for (const StorageRewardData& entry : _chestRewards)
        kinds.push_back(dynamic_cast<const ChestReward&>(*entry.Reward).ChestType);
    panel->QueueChestsScroll->Show(kinds);
    panel->StampsFestival->SetActive(Collection() && IsFestival() &&
                                     std::ranges::any_of(kinds, [this](MainRewardType kind) {
                                         return _chestDataService->HasCards(kind);
                                     }));

    GrowingPace pace;
    while (!_chestRewards.empty()) {
        const StorageRewardData entry = _chestRewards.front();
        const ChestCards cards = TakeCards(entry);
        _chestRewards.pop_front();
        pace.Next();
        const auto reveal = _container->Create<ChestReveal>(
            panel, std::dynamic_pointer_cast<const ChestReward>(entry.Reward), cards);
        co_await reveal->Play(_chestRewards.empty());
    }
}

ChestCards ChestGiver::TakeCards(const StorageRewardData& entry) {
    const auto collection = Collection();
    auto* roll = collection ? &collection->Container().Get<IChestCardsRoll>() : nullptr;
    if (!roll || !roll->IsOpened(entry.MetaData.CallId)) // else the game was closed over it
        _questService->HandleProgressQuest(QuestType::OpenChest, 1);
    if (!roll)
        return {};
    const MainRewardType chestType = dynamic_cast<const ChestReward&>(*entry.Reward).ChestType;
    const auto& album = collection->Container().Get<ICollectableRuntimeDataService>().CardsModels();
    ChestCards cards;
    for (const auto& reward : roll->Open(chestType, entry.MetaData.CallId)) {
        cards.push_back(album.at(reward->SetIndex).at(std::size_t(reward->cardIndex)));
        cards.back().IsNew = reward->IsNew;
    }
    if (!cards.empty())
        _questService->HandleProgressQuest(QuestType::CollectableCards, int(cards.size()));
    return cards;
}

bool ChestGiver::IsFestival() const {
    const auto* boosters = _globalBoosterService.Find();
    return boosters && boosters->GetService(Boosters::BoosterType::StampsFestival);
}

Ref<ICollectableGameContentEntity> ChestGiver::Collection() const {
    const auto collection = _globalEventsGameContentService->GetEntity<ICollectableGameContentEntity>();
    return collection && collection->CanOpenCollectable() ? collection : nullptr;
}

void InstallChestGiver(Scope& scope) { scope.Bind<ChestGiver, IChestGiver>(); }

void AddChestGiver() {
    Ui::PanelPresenterTypes::Add<ChestGiverPanelPresenter>(PanelName::ChestGiverPanel);
    ComponentTypes::Add<ChestGiverLayoutQueueChestsMonoComponent, ChestView>();
}

}
