#pragma once

#include "engine/base/Event.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "features/raids/BotsNewsData.hpp"
#include "features/raids/FakePlayer.hpp"

#include <vector>

namespace Features::Raids {

// Remembers who has attacked the player, for the news panel and for revenge.
class IBotsNewsService {
public:
    virtual ~IBotsNewsService() = default;
    virtual engine::Task<> AddNews(Raids::BotsNewsData newsData, bool showNotify) = 0;
    // Without a word to the player; saved with the next save of the bots.
    virtual void Remember(Raids::BotsNewsData newsData) = 0;
    virtual engine::Event<const Raids::BotsNewsData&>& NewsAdded() = 0;
    virtual const std::vector<Raids::BotsNewsData>& BotsNewsData() const = 0;
    virtual void Initialize() = 0;
    virtual bool NeedToShowNewsPanel() const = 0;
    virtual engine::Task<> ConfirmNewsPanelWasShown() = 0;
    virtual engine::Task<> RemovePlayerFromNewsList(FakePlayer player) = 0;
    virtual engine::Task<> AddScenarioToBlackJack(engine::CancellationToken token) = 0;
};

}
