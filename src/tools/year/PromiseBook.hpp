#pragma once

#include "tools/year/Purse.hpp"

#include <vector>

namespace Tools {

// What the player was promised, beside what the server has given him for it. Each reward has a page under its
// name, such as "kingdom 3".
//
// After a kill everything is there that the server had heard of before. What was still in the air has
// happened as a whole or not at all: never half, and never twice.
class PromiseBook {
public:
    // A claim that is made again after a kill is still one promise. It may be worth more by then; he gets
    // what the server has heard of first.
    void Promise(const std::string& name, const Purse& amounts);
    // The queue numbers what a reward consists of: "kingdom 3-2". False when nobody has promised it. For the
    // currency of an event that is over the player gets coins: so many for each.
    bool Pay(std::string name, const Purse& amounts, const Purse& coinsFor = {});
    // What lies in an event's bag is promised too: it has to come out under names that begin like this.
    void SeeBag(const std::string& beginning, const Purse& content);

    // The server has heard of everything.
    void NoteCalm();
    void NoteKill();

    std::size_t CountPages() const { return _pages.size(); }
    // Where promise and payment differ.
    std::vector<std::string> Differences() const;

private:
    enum class Standing { InTheAir, Safe, Uncertain };
    struct Page {
        std::vector<Purse> Promised;
        Purse Paid;
        Purse CoinsFor; // when it was paid
        PromiseBook::Standing Standing = PromiseBook::Standing::InTheAir;
    };
    void ChangeStanding(Standing from, Standing to);
    static bool AddsUp(const Page& page);
    Purse PromisedUnder(const std::string& beginning) const;

    std::map<std::string, Page> _pages;
    std::map<std::string, Purse> _bags; // the most that was in them and had left them
};

}
