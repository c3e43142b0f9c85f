#pragma once

#include "engine/tasks/Task.hpp"
#include "features/raids/BotsNewsData.hpp"

namespace Features::Raids {

// Tells of an attack when it happens.
class IBotsNewsNotifierService {
public:
    virtual ~IBotsNewsNotifierService() = default;
    // Since the news were last opened.
    virtual int CountNewNotifies() const = 0;
    virtual void SetCountNewNotifies(int count) = 0;
    virtual engine::Task<> AddNews(BotsNewsData newsData) = 0;
    virtual void CancelNotification() = 0;
};

}
