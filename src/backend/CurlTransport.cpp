#include "backend/CurlTransport.hpp"

#include "engine/tasks/CompletionSource.hpp"
#include "engine/tasks/FrameLoop.hpp"

#include <curl/curl.h>

#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>

namespace BackEnd {

using namespace engine;
using namespace GameServers;

namespace {

constexpr long secondsToConnect = 5;
constexpr long secondsToAnswer = 15;

std::size_t Append(char* data, std::size_t size, std::size_t count, std::string* body) {
    body->append(data, size * count);
    return size * count;
}

// One connection that stays open between requests.
class Connection {
public:
    explicit Connection(const std::string& address) : _address(address) {}
    Connection(const Connection&) = delete;
    Connection& operator=(const Connection&) = delete;
    ~Connection() { curl_easy_cleanup(_curl); }

    // Gives the error's text when there was no answer.
    std::string Send(const HttpRequest& request, HttpReply& reply) {
        curl_easy_reset(_curl);
        std::string url = _address + request.Path;
        char mark = '?';
        for (const auto& [name, value] : request.Query)
            url += std::exchange(mark, '&') + name + "=" + Escaped(value);
        curl_slist* headers = curl_slist_append(nullptr, "Content-Type: application/json");
        for (const auto& [name, value] : request.Headers)
            headers = curl_slist_append(headers, (name + ": " + value).c_str());
        curl_easy_setopt(_curl, CURLOPT_URL, url.c_str());
        curl_easy_setopt(_curl, CURLOPT_CUSTOMREQUEST, request.Method.c_str());
        curl_easy_setopt(_curl, CURLOPT_HTTPHEADER, headers);
        if (request.Method != "GET") {
            curl_easy_setopt(_curl, CURLOPT_POSTFIELDS, request.Body.c_str());
            curl_easy_setopt(_curl, CURLOPT_POSTFIELDSIZE_LARGE, curl_off_t(request.Body.size()));
        }
        curl_easy_setopt(_curl, CURLOPT_WRITEFUNCTION, &Append);
        curl_easy_setopt(_curl, CURLOPT_WRITEDATA, &reply.Body);
        curl_easy_setopt(_curl, CURLOPT_CONNECTTIMEOUT, secondsToConnect);
        curl_easy_setopt(_curl, CURLOPT_TIMEOUT, secondsToAnswer);
        curl_easy_setopt(_curl, CURLOPT_NOSIGNAL, 1L);
        const CURLcode result = curl_easy_perform(_curl);
        curl_slist_free_all(headers);
        long status = 0;
        curl_easy_getinfo(_curl, CURLINFO_RESPONSE_CODE, &status);
        reply.Status = int(status);
        return result == CURLE_OK ? std::string() : curl_easy_strerror(result);
    }

private:
    std::string Escaped(const std::string& text) {
        char* escaped = curl_easy_escape(_curl, text.c_str(), int(text.size()));
        std::string result = escaped ? escaped : "";
        curl_free(escaped);
        return result;
    }

    std::string _address;
    CURL* _curl = curl_easy_init();
};

}

struct CurlTransport::Workers {
    struct Job {
        HttpRequest Request;
        CompletionSource<HttpReply> Answered;
    };

    Workers(std::string address, FrameLoop& loop) : Address(std::move(address)), Loop(loop) {
        // A second one serves the calls that don't wait in the game's queue.
        for (int count = 0; count < 2; ++count)
            Threads.emplace_back([this] { Run(); });
    }
    ~Workers() {
        {
            const std::lock_guard lock(Mutex);
            IsEnding = true;
        }
        Changed.notify_all();
        for (std::thread& thread : Threads)
            thread.join();
    }
    void Run() {
        Connection connection(Address);
        for (;;) {
            std::unique_lock lock(Mutex);
            Changed.wait(lock, [this] { return IsEnding || !Waiting.empty(); });
            if (IsEnding)
                return;
            auto job = std::make_shared<Job>(std::move(Waiting.front()));
            Waiting.pop_front();
            lock.unlock();
            HttpReply reply;
            const std::string error = connection.Send(job->Request, reply);
            // The job is handed over whole: what its task shares is only counted on the game's own thread.
            Loop.Post([job = std::move(job), reply, error] {
                if (error.empty())
                    job->Answered.Complete(reply);
                else
                    job->Answered.Fail(std::make_exception_ptr(TransportError(error)));
            });
        }
    }

    const std::string Address;
    FrameLoop& Loop;
    std::mutex Mutex;
    std::condition_variable Changed;
    std::deque<Job> Waiting;
    bool IsEnding = false;
    std::vector<std::thread> Threads;
};

CurlTransport::CurlTransport(std::string address)
    : _workers(std::make_unique<Workers>(std::move(address), FrameLoop::Current())) {}

CurlTransport::~CurlTransport() = default;

void CurlTransport::Dispose() { _workers = nullptr; }

Task<HttpReply> CurlTransport::Send(HttpRequest request) {
    if (!_workers)
        throw TransportError("The game is closing");
    const CompletionSource<HttpReply> answered;
    {
        const std::lock_guard lock(_workers->Mutex);
        _workers->Waiting.push_back({std::move(request), answered});
    }
    _workers->Changed.notify_one();
    co_return co_await answered.Wait();
}

}
