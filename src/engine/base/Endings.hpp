#pragma once

#include "engine/base/Event.hpp"

namespace engine {

// For services whose entries end with more than being forgotten, such as a pool of effects: `end` runs when
// the bringer drops the value that Add returned, unless the service has gone before.
class Endings {
public:
    Subscription Add(std::function<void()> end) {
        auto ending = std::make_shared<Ending>();
        ending->Run = std::move(end);
        return Subscription(_endings, std::move(ending));
    }

private:
    struct Ending final : Connection {
        std::function<void()> Run;
    };
    struct Runner final : IConnections {
        void Remove(const Connection* connection) override { static_cast<const Ending*>(connection)->Run(); }
    };

    std::shared_ptr<Runner> _endings = std::make_shared<Runner>();
};

}
