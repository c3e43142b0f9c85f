/*
 * Writes fixed values into a game server's balance tables, so that tests can name exact sums. Some
 * tables are replaced whole; for the others setFirst swaps the rows of the first level and leaves
 * those of other levels as they were.
 */
#pragma once

#include "gameserver/GameServer.hpp"

#include <string>

// What a new player begins with, pays and wins. A test then knows the sums, whatever the balance tables say.
inline void SetKnownBalance(GameServers::GameServer& server) {
    // In place of all rows of the first level or kingdom.
    const auto setFirst = [&server](const char* table, const std::string& rows) {
        const std::string before = server.TableText(table);
        // The header line stays first, and the new rows need their own line break at the end
        // because old rows follow.
        std::string text = before.substr(0, before.find('\n') + 1) + rows;
        for (std::size_t line = before.find('\n') + 1; line < before.size();) {
            // A last line without a line break ends with the text: in a text of 9 characters find
            // gives npos, the smaller 8 is taken, and next becomes 9, which ends the loop.
            const std::size_t next = std::min(before.find('\n', line), before.size() - 1) + 1;
            // The comma matters: a row of level 10 also starts with a 1 but is kept.
            if (before.compare(line, 2, "1,") != 0)
                text += before.substr(line, next - line);
            line = next;
        }
        server.SetTable(table, text);
    };
    server.SetTable(
        "Balance.Game",
        "StartEnergy,StartMoney,EnergyForAdsReward,EnergyCounterTime,Shop,FirstTimeGateRobberyMoney\n"
        "100,10000,15,25,true,24000\n");
    server.SetTable("Balance.Equality", "FromRewardType,FromRewardValue,ToRewardType,ToRewardValue\n"
                                        "EventCurrency,1,Money,250\nHunterLeaguePoint,1,Money,100\n");
    setFirst("KingdomAdvancement.EnergyCapacityAdvancement", "1,5,50\n");
    server.SetTable("BlackJack.NextDeckMultipliers",
                    "Energy,Reward_Multiplier,Fold_Cards_Multiplier\n"
                    "0,1,1\n30,2,2\n75,3,3\n150,5,5\n400,10,10\n1000,20,20\n2500,50,50\n6000,100,100\n");
    server.SetTable("BoosterBigDealMania.Multipliers",
                    "Energy,Reward_Multiplier,Fold_Cards_Multiplier\n"
                    "0,1,1\n30,3,3\n75,5,5\n150,10,10\n400,20,20\n1000,50,50\n2500,100,100\n6000,250,250\n");
    setFirst("BlackJack.CardsCombinationsMoney",
             "1,16,200\n1,17,300\n1,18,500\n1,19,800\n1,20,1500\n1,21,5000\n");
    setFirst("Attack.AttackBalance", "1,12000,4000,\n");
    // The quotes keep the four numbers in one cell.
    setFirst("Steal.StealBalance", "1,\"40, 30, 20, 10\",16000,40000\n");
    setFirst("RoyalHunt.RoyalHuntBalance", "1,\"12000, 6000, 4000, 2000\"\n");
    setFirst("BuildMeta.KingdomsUpgardes",
             "1,1,7100,13000,19000,29000,40000\n1,2,7900,14000,21000,31000,43000\n"
             "1,3,8800,16000,23000,33000,46000\n1,4,10000,9500,25000,35000,50000\n"
             "1,5,11000,18000,27000,37000,54000\n");
    setFirst("BuildMeta.KingdomRewardsProgress", "1,50,110000\n");
}
