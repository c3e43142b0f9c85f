#pragma once

#include "features/raids/BotsNewsData.hpp"
#include "features/raids/IBotsSaveLoadService.hpp"

#include <vector>

namespace Features::Raids {

struct BotsStorageData {
    Foundation::Moment LastAttackTime;
    std::vector<Raids::BotsNewsData> BotsNewsData; // the oldest first
};
BOOST_DESCRIBE_STRUCT(BotsStorageData, (), (LastAttackTime, BotsNewsData))

// The oldest make way for it.
inline void AddLatest(std::vector<BotsNewsData>& allNews, BotsNewsData news) {
    constexpr std::size_t mostNews = 20; // more than one absence brings, or a loss would go untold
    while (allNews.size() >= mostNews)
        allNews.erase(allNews.begin());
    allNews.push_back(std::move(news));
}

class BotsSaveLoadService final : public SaveSystem::SaveLoadServiceBase<BotsStorageData>,
                                  public IBotsSaveLoadService {
public:
    // An attack passes the queue, and must not be forgotten by what was saved before it.
    BotsSaveLoadService() : SaveLoadServiceBase("Game", "Bots", Foundation::Turn::Next) {}
};

}
