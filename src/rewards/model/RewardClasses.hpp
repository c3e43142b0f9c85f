#pragma once

#include "rewards/model/RewardBase.hpp"

namespace Rewards {

// Knows the classes of rewards by their names, since a save has nothing else of them. A feature makes its own
// one known with its picture below content/art, once a program:
//     RewardClasses::Add<SandwichReward>("picnic/sandwich");
class RewardClasses {
public:
    template <class Reward>
    static void Add(const char* picture) {
        Add(
            engine::TypeOf<Reward>().Name, [] -> SharedReward { return std::make_shared<Reward>(); },
            picture);
    }
    // A new one; none for a name that nobody has made known.
    static SharedReward Make(std::string_view name);
    // None for the game's usual ones, whose pictures the configurations name.
    static const char* PictureOf(std::string_view name);
    // Whether a feature has brought its class.
    static bool IsAdded(const SharedReward& reward) { return reward && PictureOf(reward->Class().Name); }

private:
    using Maker = SharedReward (*)();
    static void Add(std::string_view name, Maker make, const char* picture);
};

}
