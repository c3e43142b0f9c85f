#include "features/raids/bots/BotsNewsService.hpp"

#include "features/raids/bots/BlackJackBotsNewsShowPanelScenario.hpp"

#include <algorithm>

namespace Features::Raids {

using namespace engine;

void BotsNewsService::Initialize() {
    for (Raids::BotsNewsData& news : _botsNewsData) {
        // Who isn't among the opponents any more keeps the name and the face that were saved.
        if (const auto known = _fakePlayersService->GetFakePlayer(news.FakePlayer.Name))
            news.FakePlayer = *known;
        news.FakePlayer.Icon = _fakePlayersService->GetFakeIcon(news.FakePlayer.IconIndex);
    }
}

void BotsNewsService::Remember(Raids::BotsNewsData newsData) {
    AddLatest(_botsNewsData, newsData);
    _newsAdded.Raise(newsData);
}

Task<> BotsNewsService::AddNews(Raids::BotsNewsData newsData, bool showNotify) {
    Remember(newsData); // stored with the loss already
    if (showNotify)
        co_await _botsNewsNotifier->AddNews(std::move(newsData));
}

bool BotsNewsService::NeedToShowNewsPanel() const {
    return !_firstTimeAfterGameOpened &&
           !std::ranges::all_of(_botsNewsData, &Raids::BotsNewsData::WasShownInNews);
}

Task<> BotsNewsService::ConfirmNewsPanelWasShown() {
    bool isChanged = !std::exchange(_firstTimeAfterGameOpened, true);
    for (Raids::BotsNewsData& news : _botsNewsData)
        isChanged |= !std::exchange(news.WasShownInNews, true);
    return isChanged ? _botsSaveLoadService->Save() : Task<>();
}

Task<> BotsNewsService::RemovePlayerFromNewsList(FakePlayer player) {
    const auto isHis = [&](const Raids::BotsNewsData& news) { return news.FakePlayer.Name == player.Name; };
    const int counted = _botsNewsNotifier->CountNewNotifies(); // the last ones
    const auto firstCounted = _botsNewsData.end() - std::min(counted, int(_botsNewsData.size()));
    _botsNewsNotifier->SetCountNewNotifies(counted -
                                           int(std::count_if(firstCounted, _botsNewsData.end(), isHis)));
    std::erase_if(_botsNewsData, isHis);
    return _botsSaveLoadService->Save();
}

Task<> BotsNewsService::AddScenarioToBlackJack(CancellationToken token) {
    if (!NeedToShowNewsPanel())
        co_return;
    auto& queue = *co_await _gameModesService->WaitForTableScenarios(std::move(token));
    queue.Keep(GlobalEvents::ContentType::BotsNews,
               _container->Create<BlackJackBotsNewsShowPanelScenario>(queue));
}

}
